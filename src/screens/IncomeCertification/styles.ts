import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const IncomCertificationBackGroundColor = '#383838';
const gold = colors.accentYellow.hex;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${IncomCertificationBackGroundColor};
`;

export const StyledScroller = styled(ScrollView).attrs({ decelerationRate: 'fast' })`
  flex: 1;
`;

export const StyledMainImage = styled(Image)`
  width: 100%;
  aspect-ratio: 1.5;
`;

export const StyledContent = styled.View`
  padding: 0 ${16 * unit}px ${20 * unit}px;
`;

export const StyledSectionImage = styled(Image)`
  width: 100%;
  aspect-ratio: 8;
  margin: ${12 * unit}px 0 ${unit}px;
`;

export const StyledSectionTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${8 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledText = styled(Text)`
  color: ${colors.white.hex};
  line-height: ${1.7 * fontSizes.small.pixels}px;
`;

export const StyledSmallText = styled(Text).attrs(balanced)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.7 * fontSizes.smaller.pixels}px;
`;

/** Below what stands in the middle. */
export const StyledNote = styled(StyledSmallText)`
  text-align: center;
`;

export const StyledMerit = styled.View`
  margin-bottom: ${8 * unit}px;
`;

export const StyledMeritTitle = styled(Text)`
  margin-bottom: ${2 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledBox = styled.View`
  min-height: 50px;
  align-items: center;
  justify-content: center;
  margin-top: 8px;
  padding: 6px 10px;
  border: 1px solid ${gold};
`;

export const StyledRow = styled.View`
  flex-direction: row;
  gap: 10px;
`;

export const StyledHalfBox = styled(StyledBox)`
  flex: 1;
`;

export const StyledBoxText = styled(Text)`
  color: ${gold};
  text-align: center;
`;

export const StyledTreatment = styled(StyledBox)`
  min-height: 200px;
  margin-top: ${16 * unit}px;
  padding: ${8 * unit}px;
`;

export const StyledBoxTitle = styled(StyledBoxText).attrs({ accessibilityRole: 'header' })`
  margin-bottom: ${5 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledButton = styled(Pressable)`
  width: 100%;
  align-items: center;
  justify-content: center;
  margin: 30px 0 ${5 * unit}px;
`;

export const StyledButtonImage = styled(Image)`
  width: 100%;
  aspect-ratio: ${311 / 88};
`;

/** Between the picture's icon and its round end. */
export const StyledButtonText = styled(Text)`
  position: absolute;
  right: 20%;
  left: 20%;
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledPrivacyMark = styled(Image)`
  align-self: center;
  width: ${32 * unit}px;
  aspect-ratio: ${6 / 7};
  margin: ${12 * unit}px 0 ${5 * unit}px;
`;

export const StyledPhoto = styled(Image)`
  width: 100%;
  aspect-ratio: 1;
  background-color: ${colors.black.hex};
`;

export const StyledConfirmText = styled(Text)`
  margin: 8px ${10 * unit}px 0;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.6 * fontSizes.medium.pixels}px;
  text-align: center;
`;

export const StyledConfirmNote = styled(Text)`
  margin: 8px ${10 * unit}px ${15 * unit}px;
  color: ${colors.lightGray.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.6 * fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledFoot = styled.View`
  padding: ${5 * unit}px 5% ${16 * unit}px;
`;

export const StyledSend = styled(NextButton)`
  background-color: ${colors.red.hex};
`;
