import { Pressable } from 'react-native';
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

export const RootContainer = styled.View`
  flex-direction: row;
  padding: ${10 * base}px ${6 * base}px;
`;

/** Lies under the whole row, so that the row and its button are two things to press, for everybody. */
export const PressArea = styled(Pressable)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
`;

export const pressLook = ({ pressed }: { pressed: boolean }) => ({
  backgroundColor: pressed ? colors.backgroundGray.hex : undefined,
});

export const StyledProfileImageWrapper = styled.View`
  justify-content: center;
`;

export const MainContainer = styled.View`
  flex: 1;
  margin-left: ${10 * base}px;
`;

export const Facts = styled.View``;

export const ProfileText = styled(Text)`
  margin-bottom: ${1.25 * base}px;
  color: ${colors.darkGray.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const SecondLineContainer = styled.View`
  flex-direction: row;
  align-items: baseline;
  column-gap: ${2 * base}px;
`;

const Fact = styled(Text)`
  color: ${colors.greyText.hex};
  font-family: ${fontWeights.regular.fontName};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.regular.numerical};
`;

export const Height = Fact;

export const Job = styled(Fact)`
  flex-shrink: 1;
`;

export const TweetText = styled(Fact)`
  margin-top: ${1.25 * base}px;
  color: ${colors.secondaryText.hex};
`;

export const ButtonBox = styled.View`
  align-items: stretch;
  margin-top: ${7.25 * base}px;
`;
