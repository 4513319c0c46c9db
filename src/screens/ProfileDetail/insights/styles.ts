import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledCard = styled.View`
  margin: 0 ${8 * unit}px;
  padding: ${9 * unit}px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  flex: 1;
  margin-bottom: ${2 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledLine = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const StyledRow = styled(StyledLine)`
  min-height: ${16 * unit}px;
  gap: ${4 * unit}px;
`;

export const StyledLabel = styled(Text).attrs(balanced)`
  flex-shrink: 0;
  width: 42%;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledValue = styled(Text).attrs(balanced)`
  flex-shrink: 1;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNote = styled(Text).attrs(balanced)`
  flex-shrink: 1;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledNotes = styled.View`
  align-items: center;
  gap: ${4 * unit}px;
  padding: ${9 * unit}px ${8 * unit}px;
`;

export const StyledIcon = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
`;

/** One category of what was reported about a member, with its mark. */
export const StyledCategory = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${5 * unit}px;
  padding: ${5 * unit}px 0;
`;

export const StyledCategoryTexts = styled.View`
  flex: 1;
`;

export const StyledCategoryName = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFinding = styled(Text)<{ $isBad: boolean }>`
  margin-top: ${unit}px;
  color: ${({ $isBad }) => ($isBad ? colors.paleRed : colors.greyText).hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledPlusIcon = styled(StyledIcon)`
  width: ${26 * unit}px;
`;

/** Leads to the plus membership. */
export const StyledPlus = styled(StyledLine)`
  min-height: 44px;
  justify-content: center;
  gap: ${3 * unit}px;
`;

export const StyledPlusText = styled(Text)`
  flex-shrink: 1;
  color: ${colors.quorelPurple.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledArrow = styled(StyledIcon)`
  width: ${6 * unit}px;
  height: ${6 * unit}px;
  tint-color: ${colors.quorelPurple.hex};
`;

export const linkText = {
  paddingVertical: 6 * unit,
  color: colors.quorelPink.hex,
  fontSize: fontSizes.small.pixels,
  textAlign: 'right',
} as const;
