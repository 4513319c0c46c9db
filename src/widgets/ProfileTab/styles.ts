import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const margin = 8 * unit;
/** Of a row's width. */
const labelShare = 0.34;
const labelGap = 4 * unit;
/** For a label's words. */
export const labelRoom = labelShare * (Layout.screen.width - 2 * margin) - labelGap;

export const StyledSection = styled.View`
  margin: 0 ${margin}px;
  padding: ${9 * unit}px 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

export const StyledTitle = styled(Text)`
  margin-bottom: ${4 * unit}px;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledText = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${12 * unit}px;
`;

export const StyledRow = styled.View`
  flex-direction: row;
  padding: ${2.5 * unit}px 0;
`;

export const StyledLabel = styled.View`
  width: ${100 * labelShare}%;
  padding-right: ${labelGap}px;
`;

export const StyledLabelText = styled(Text).attrs(balanced)`
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${10 * unit}px;
`;

export const StyledValue = styled(Text).attrs(balanced)`
  flex: 1;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  line-height: ${10 * unit}px;
`;

export const StyledProof = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${unit}px;
`;

export const StyledProofText = styled(Text)`
  margin-left: ${1.5 * unit}px;
  color: ${colors.gold.hex};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledRecommended = styled.View`
  padding-top: ${12 * unit}px;
`;

/** In line with the strip below it. */
export const StyledRecommendedTitle = styled(StyledTitle)`
  margin-left: ${margin}px;
`;
