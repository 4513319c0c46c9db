/*
 * Holds the common look of the report screens, from the scroll view down to the photo tiles. Most
 * lengths are multiples of the theme's unit, while touch targets and small icons have fixed pixel
 * sizes. Several styles extend StyledCaption or StyledText, so a change to either of these also
 * reaches the subtitle, name, warning, row and link texts.
 */
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled.ScrollView`
  flex: 1;
  background-color: ${colors.white.hex};
`;

/**
 * A plain object, because a ScrollView lays out its children by contentContainerStyle and not by
 * its own style. paddingBottom overrides padding at the lower edge alone.
 */
export const content = { padding: 10 * unit, paddingBottom: 30 * unit, gap: 8 * unit };

export const StyledBox = styled.View`
  padding: ${8 * unit}px;
  gap: ${4 * unit}px;
  border-radius: ${6 * unit}px;
  background-color: ${colors.palePink.hex};
`;

export const StyledCaption = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/**
 * The line height is worked out from the small font size: 14 pixels would give lines of 21. A
 * style that extends this one with another font size has to set its own line height.
 */
export const StyledText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${1.5 * fontSizes.small.pixels}px;
`;

export const StyledWarning = styled(StyledText)`
  color: ${colors.lightRose.hex};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledSubtitle = styled(StyledCaption)`
  margin-top: ${4 * unit}px;
`;

export const StyledMember = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${6 * unit}px;
`;

/**
 * Takes the width left beside the portrait, which gives a long name a bound to shrink into.
 */
export const StyledName = styled(StyledCaption)`
  flex: 1;
`;

export const StyledRows = styled.View`
  border-top-width: 1px;
  border-top-color: ${colors.textBorder.hex};
`;

/**
 * A minimum instead of a fixed height lets a row grow when its text wraps.
 */
export const StyledRow = styled(Pressable)`
  min-height: ${26 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.textBorder.hex};
`;

export const StyledRowText = styled(StyledText)`
  flex: 1;
`;

export const StyledArrow = styled.Image`
  width: 16px;
  height: 16px;
`;

export const StyledRules = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
`;

export const StyledRulesLink = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
`;

export const StyledRulesText = styled(StyledText)`
  color: ${colors.quorelPurple.hex};
  text-decoration-line: underline;
`;

export const StyledPhotos = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${4 * unit}px;
`;

export const StyledPhoto = styled.View`
  width: ${42 * unit}px;
  height: ${56 * unit}px;
`;

/**
 * The touch target hangs 4 units over the photo's upper right corner. It is 44px wide and centres
 * the 24px disc, so a tap slightly beside the visible disc still counts.
 */
export const StyledRemove = styled(Pressable)`
  position: absolute;
  top: -${4 * unit}px;
  right: -${4 * unit}px;
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

export const StyledRemoveGround = styled.View`
  width: 24px;
  height: 24px;
  align-items: center;
  justify-content: center;
  border-radius: 12px;
  background-color: ${colors.strongBlack.rgba(0.7)};
`;
