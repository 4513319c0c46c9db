import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Input } from '@/components/Input/Input';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const margin = 10 * unit;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledScroller = styled(ScrollView).attrs({ decelerationRate: 'fast' })`
  flex: 1;
`;

export const StyledFoot = styled.View`
  padding: ${12 * unit}px 5% ${16 * unit}px;
`;

export const StyledHeading = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin: ${margin}px ${margin}px 0;
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledFieldBox = styled.View`
  padding: 0 ${margin}px;
`;

export const StyledLabel = styled(Text)`
  margin: ${8 * unit}px 0 ${3 * unit}px;
  color: ${colors.secondaryText.hex};
  font-weight: ${fontWeights.medium.numerical};
`;

export const StyledField = styled(Input)`
  min-height: ${25 * unit}px;
`;

/** As the fields around it. */
export const StyledChosen = styled(Pressable)`
  min-height: ${25 * unit}px;
  justify-content: center;
  padding: 0 12px;
  border: 1px solid ${colors.textBorder.hex};
  border-radius: 8px;
`;

export const StyledDateText = styled(Text)<{ $isChosen: boolean }>`
  flex-shrink: 1;
  color: ${({ $isChosen }) => ($isChosen ? colors.primaryText : colors.placeholder).hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledCaution = styled(Text)`
  margin-top: ${6 * unit}px;
  color: ${colors.red.hex};
  line-height: ${1.6 * fontSizes.small.pixels}px;
`;

export const StyledDocuments = styled.View`
  margin: ${6 * unit}px ${margin}px ${12 * unit}px;
  padding: ${2 * unit}px ${8 * unit}px ${8 * unit}px;
  border-radius: ${6 * unit}px;
  background-color: ${colors.backgroundGray.hex};
`;

export const StyledBoxHeading = styled(Text)`
  margin: ${6 * unit}px 0 ${2 * unit}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.6 * fontSizes.small.pixels}px;
`;

export const StyledBoxLine = styled(Text)`
  color: ${colors.secondaryText.hex};
  line-height: ${1.7 * fontSizes.small.pixels}px;
`;

export const StyledExample = styled(Image)`
  width: 100%;
  aspect-ratio: ${900 / 570};
  margin: ${6 * unit}px 0;
`;

export const StyledRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: ${4 * unit}px;
  min-height: ${28 * unit}px;
  padding: ${4 * unit}px ${margin}px;
  border: 0 solid ${colors.dividerColor.hex};
  border-top-width: 1px;
`;

export const StyledRowLabel = styled(Text)`
  flex: 1;
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledArrow = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledCheck = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledBadge = styled.View`
  padding: ${3 * unit}px ${8 * unit}px;
  border-radius: ${10 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledBadgeText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledNote = styled(Text)`
  margin: ${8 * unit}px 0;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.7 * fontSizes.smaller.pixels}px;
`;

export const StyledConfirmHeader = styled(Text)`
  margin: ${margin}px ${margin}px 0;
  line-height: ${1.6 * fontSizes.small.pixels}px;
  text-align: center;
`;

export const StyledValue = styled(Text)`
  padding: ${6 * unit}px 12px;
  border-radius: 8px;
  background-color: ${colors.backgroundGray.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledPhoto = styled(Image)`
  width: 100%;
  aspect-ratio: 1.5;
  border-radius: 8px;
  background-color: ${colors.black.hex};
`;

export const StyledButtons = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin: ${4 * unit}px 0 ${16 * unit}px;
`;

export const StyledBack = styled(RoundButton)`
  width: 40%;
  min-height: ${25 * unit}px;
  background-color: ${colors.backgroundGray.hex};
`;

export const StyledBackText = styled(Text)`
  color: ${colors.secondaryText.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledSend = styled(NextButton)`
  width: 57%;
`;
