import { Image, StyleSheet } from 'react-native';
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { skyHeight } from './scene';

const { colors, fontSizes, fontWeights } = theme;
const { width, height } = Layout.screen;
/** On short phones the slides are smaller and draw closer together, rather than over the couple's faces. */
const isShort = height < 700;
const gap = isShort ? unit * 4 : unit * 10;
const titleSize = (isShort ? fontSizes.larger : fontSizes.largest).pixels;

/** The words' place is the scene's sky. */
export const StyledSlide = styled.View<{ $inset: number }>`
  width: ${width}px;
  min-height: ${skyHeight}px;
  align-items: center;
  justify-content: center;
  padding: ${({ $inset }) => $inset + unit * 4}px ${unit * 10}px 0;
`;

export const StyledLogo = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${width / 2}px;
  height: ${width / 2 / 3.55}px;
`;

export const StyledSlideTitle = styled(Text)`
  margin-bottom: ${gap}px;
  color: ${colors.white.hex};
  font-size: ${titleSize}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledSlideTitleEnd = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${titleSize}px;
  font-weight: ${fontWeights.regular.numerical};
`;

export const StyledSlideText = styled(Text)`
  margin-top: ${gap}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  line-height: ${fontSizes.medium.pixels * 1.5}px;
  text-align: center;
  text-wrap: balance;
`;

export const StyledDisc = styled.View``;

/** The diameter of a disc that takes this share of the window's width. */
export const discSize = (share: number) => width * share * (isShort ? 0.84 : 1);

export const StyledRing = styled(Image).attrs({ resizeMode: 'contain' })`
  position: absolute;
  width: 100%;
  height: 100%;
`;

export const discStyle = StyleSheet.flatten({ backgroundColor: colors.disabled.hex, opacity: 0.3 });

export const StyledBadgeRow = styled.View`
  flex-direction: row;
  gap: ${unit * 5}px;
`;

export const StyledBadgeCaption = styled(Text)`
  width: ${width * 0.3}px;
  margin-top: ${unit * 2}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

export const StyledExamples = styled.View`
  width: ${width / 2}px;
  margin-top: ${gap}px;
`;

export const StyledExample = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${isShort ? unit : unit * 4}px;
`;

export const StyledCheck = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${unit * 9}px;
  height: ${unit * 9}px;
  margin-right: ${unit * 4}px;
`;

export const StyledExampleText = styled(Text)`
  flex: 1;
  font-size: ${(Layout.isSmallDevice ? fontSizes.smaller : fontSizes.small).pixels}px;
  color: ${colors.white.hex};
`;
