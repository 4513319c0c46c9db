/*
 * Holds the styled parts of the recommendation screen, with most spacing counted in theme units.
 * The buttons lie over the lower edge of the scene, and a spacer at the end of the list makes up
 * for the room they cover.
 */
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledIntro = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${12 * unit}px;
  gap: ${12 * unit}px;
  background-color: ${colors.white.hex};
`;

/**
 * The line height is in pixels, so it's derived from the font size to follow it.
 */
export const StyledTitle = styled(Text).attrs(balanced)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.45 * fontSizes.larger.pixels}px;
  text-align: center;
`;

export const StyledHead = styled.View`
  padding: ${10 * unit}px ${10 * unit}px ${6 * unit}px ${10 * unit}px;
`;

export const StyledSubtitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 44px;
  margin-top: ${6 * unit}px;
  gap: ${6 * unit}px;
`;

/**
 * Shrinks and wraps when long, which leaves the button beside it its room.
 */
export const StyledSubtitle = styled(Text).attrs(balanced)`
  flex-shrink: 1;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.45 * fontSizes.small.pixels}px;
`;

/**
 * The radius is half the minimum height, which makes the ends round.
 */
export const StyledAllLike = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${8 * unit}px;
  border-radius: 22px;
  border-width: 1px;
  border-color: ${colors.quorelPurple.hex};
`;

export const StyledAllLikeText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/**
 * Lets the last row scroll clear of the buttons; it has to grow if they do.
 */
export const StyledEnd = styled.View`
  height: ${55 * unit}px;
`;

/**
 * Rows pass beneath, so it needs a background of its own.
 */
export const StyledButtons = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding: ${6 * unit}px ${12 * unit}px ${8 * unit}px ${12 * unit}px;
  gap: ${5 * unit}px;
  background-color: ${colors.white.hex};
`;

export const StyledUpdate = styled(Pressable)`
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;

/** Looks as if it waited, and says on a press what for. */
export const waiting = { backgroundColor: colors.greyText.hex };
