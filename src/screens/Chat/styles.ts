/*
 * Styled parts of the room's screen: its background, a band for official text, a banner with a
 * title and a button, and an overlay. Colours and fonts come from the theme, and most distances
 * are multiples of `unit`.
 */
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledRoom = styled.View`
  flex: 1;
  background-color: ${colors.backgroundColor.hex};
`;

export const StyledOfficialBand = styled.View`
  padding: ${3 * unit}px ${8 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledOfficialText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

/**
 * The radius of 12 units is half the least height of 24, so the ends are half circles until a
 * longer title makes the banner grow.
 */
export const StyledScheduleBanner = styled.View`
  min-height: ${24 * unit}px;
  flex-direction: row;
  align-items: center;
  gap: ${4 * unit}px;
  margin: ${3 * unit}px ${5 * unit}px;
  padding: ${unit}px ${2 * unit}px ${unit}px ${7 * unit}px;
  border-radius: ${12 * unit}px;
  background-color: ${colors.white.hex};
  box-shadow: ${theme.boxShadow.general};
  elevation: 3;
`;

/**
 * `flex: 1` gives the title the width that the button leaves, so a long one wraps instead of
 * pushing the button out.
 */
export const StyledScheduleTitle = styled(Text).attrs(balanced)`
  flex: 1;
  color: ${colors.strongBlack.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/**
 * Height and radius are fixed pixels, independent of `unit`: 22 is half of 44, which rounds the
 * ends fully. Change them together.
 */
export const StyledScheduleButton = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${8 * unit}px;
  border-radius: 22px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledScheduleButtonText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** Lies over the empty list, and lets touches through to it. */
export const StyledOverlay = styled.View`
  position: absolute;
  inset: 0;
  align-items: center;
  justify-content: center;
`;
