import { ActivityIndicator, Image } from 'react-native';
import styled from 'styled-components/native';

import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;

export const StyledWrapper = styled.View`
  width: ${44.5 * base}px;
  height: ${43.8 * base}px;
`;

export const StyledFloatingCircleButton = styled(ImageBackground)<{ $isDimmed: boolean }>`
  width: ${40 * base}px;
  height: ${40 * base}px;
  align-items: center;
  justify-content: center;
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.5 : 1)};
`;

export const StyledImage = styled(Image)`
  width: ${12 * base}px;
  height: ${12 * base}px;
`;

export const StyledLikeWithMessageImage = styled(Image)`
  left: ${base}px;
  width: ${15 * base}px;
  height: ${15 * base}px;
`;

export const SpeechBalloon = styled(ImageBackground)`
  position: absolute;
  top: ${-3.5 * base}px;
  right: ${-5 * base}px;
  width: ${18.285 * base}px;
  height: ${17.174 * base}px;
  align-items: center;
  justify-content: center;
`;

export const RateTextWrapper = styled.View`
  flex-direction: row;
  margin-bottom: ${2.5 * base}px;
  margin-left: ${5 * base}px;
`;

export const RateText = styled(Text)`
  color: ${theme.colors.white.hex};
  font-size: ${7.5 * base}px;
  font-weight: ${theme.fontWeights.bold.numerical};
  line-height: ${9 * base}px;
`;

export const StyledIndicatorWrapper = styled.View`
  position: absolute;
  bottom: 0;
  z-index: 100;
  width: ${40 * base}px;
  height: ${40 * base}px;
  align-items: center;
  justify-content: center;
`;

export const StyledActivityIndicator = styled(ActivityIndicator)`
  width: ${7 * base}px;
  height: ${7 * base}px;
`;
