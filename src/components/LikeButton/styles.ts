import { Image } from 'react-native';
import styled from 'styled-components/native';

import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export const StyledWrapper = styled.View`
  width: ${44.5 * unit}px;
  height: ${43.8 * unit}px;
`;

export const StyledFloatingCircleButton = styled(ImageBackground)<{ $isDimmed: boolean }>`
  width: ${40 * unit}px;
  height: ${40 * unit}px;
  align-items: center;
  justify-content: center;
  opacity: ${({ $isDimmed }) => ($isDimmed ? 0.5 : 1)};
`;

export const StyledImage = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
`;

export const StyledLikeWithMessageImage = styled(Image)`
  left: ${unit}px;
  width: ${15 * unit}px;
  height: ${15 * unit}px;
`;

export const SpeechBalloon = styled(ImageBackground)`
  position: absolute;
  top: ${-3.5 * unit}px;
  right: ${-5 * unit}px;
  width: ${18.285 * unit}px;
  height: ${17.174 * unit}px;
  align-items: center;
  justify-content: center;
`;

export const RateTextWrapper = styled.View`
  flex-direction: row;
  margin-bottom: ${2.5 * unit}px;
  margin-left: ${5 * unit}px;
`;

export const RateText = styled(Text)`
  color: ${theme.colors.white.hex};
  font-size: ${7.5 * unit}px;
  font-weight: ${theme.fontWeights.bold.numerical};
  line-height: ${9 * unit}px;
`;

export const StyledIndicatorWrapper = styled.View`
  position: absolute;
  top: 0;
  z-index: 100;
  width: ${40 * unit}px;
  height: ${40 * unit}px;
  align-items: center;
  justify-content: center;
`;

export const StyledActivityIndicator = styled(Spinner)`
  width: ${7 * unit}px;
  height: ${7 * unit}px;
`;
