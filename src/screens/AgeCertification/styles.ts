import { ScrollView } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScreen = styled.View`
  flex: 1;
  background-color: ${colors.white.hex};
`;

export const StyledScroller = styled(ScrollView).attrs({
  contentContainerStyle: { paddingBottom: 20 * unit },
})`
  flex: 1;
`;

export const StyledInputs = styled.View`
  width: 85%;
  align-self: center;
`;

export const StyledAgeRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: ${25 * unit}px;
  margin-top: ${10 * unit}px;
  padding: ${4 * unit}px ${8 * unit}px;
  border-radius: ${6 * unit}px;
  background-color: ${colors.ageCertificationInputView.hex};
`;

export const StyledAgeLabel = styled(Text)`
  flex-shrink: 1;
  color: ${colors.secondaryText.hex};
`;

export const StyledAge = styled(Text)`
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledCaption = styled(Text)`
  margin: ${10 * unit}px 0 ${4 * unit}px;
  color: ${colors.secondaryText.hex};
  line-height: ${1.6 * fontSizes.small.pixels}px;
`;

export const StyledBirthdayRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  width: 100%;
  min-height: ${25 * unit}px;
  margin-bottom: ${12 * unit}px;
  padding: ${4 * unit}px ${8 * unit}px;
  border: 1px solid ${colors.textBorder.hex};
  border-radius: ${6 * unit}px;
`;

export const StyledBirthdayIcon = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
`;

export const StyledBirthday = styled(Text)`
  flex: 1;
  margin: 0 ${6 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
`;

export const StyledPrivacyMark = styled(Image)`
  align-self: center;
  width: ${32 * unit}px;
  aspect-ratio: ${6 / 7};
  margin-top: ${16 * unit}px;
`;

export const StyledPrivacyCaption = styled(Text)`
  margin-top: ${5 * unit}px;
  color: ${colors.greyText.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.6 * fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledPhoto = styled(Image)`
  width: 100%;
  background-color: ${colors.black.hex};
`;

export const StyledAdvice = styled(Text)`
  margin-bottom: ${12 * unit}px;
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${1.6 * fontSizes.medium.pixels}px;
`;

export const StyledEmphasis = styled(Text)`
  color: ${colors.red.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.black.numerical};
`;

/** As high as the button that comes here. */
export const StyledButtonPlace = styled.View`
  min-height: ${25 * unit}px;
  margin-bottom: ${20 * unit}px;
  justify-content: center;
`;
