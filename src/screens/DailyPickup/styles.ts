/*
 * Holds the looks of the daily pickup: colours, sizes and styled components shared by the screen,
 * its cards and its numbers. Card and badge sizes are computed from the screen once, when the
 * module loads, so they don't follow a later rotation.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights, boxShadow } = theme;
const { width, height } = Layout.screen;
const bold = fontWeights.bold.numerical;

/**
 * The 16 makes up for the 8px margins on both sides of StyledDeck; change them together.
 */
const cardWidth = width - 16;
/**
 * Keeps the ratio 560 : 359 unless that takes more than 70% of the screen's height. With `unit` 1,
 * a 375 wide screen gives 560, which stands at a height of 812 (limit 568.4) but is cut to 466.9
 * at 667.
 */
const cardHeight = Math.min(((width - 16 * unit) * 560) / 359, height * 0.7);

export const ground = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;
/**
 * Clear at the top and dark at the bottom, so the white text stays legible on a bright photo.
 */
export const shade = [colors.black.rgba(0), colors.black.rgba(0.6)] as const;

export const StyledScene = styled(LinearGradient)`
  flex: 1;
`;

export const fill = StyleSheet.absoluteFill;

export const StyledHeader = styled.View`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${6 * unit}px;
`;

export const StyledTable = styled.View`
  flex: 1;
  justify-content: center;
`;

export const StyledDeck = styled.View`
  height: ${cardHeight}px;
  margin: 0 8px;
`;

export const StyledCard = styled(Pressable)`
  width: ${cardWidth}px;
  height: ${cardHeight}px;
  border-radius: ${10 * unit}px;
  overflow: hidden;
  background-color: ${colors.palePink.hex};
  box-shadow: ${boxShadow.card};
  elevation: 8;
`;

export const StyledCardText = styled(LinearGradient)`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  padding: ${20 * unit}px ${9 * unit}px ${9 * unit}px ${9 * unit}px;
`;

export const StyledName = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.largest.pixels}px;
  font-weight: ${bold};
`;

export const StyledLine = styled(Text)`
  margin-top: ${2 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
`;

/**
 * Lies over the upper edge of the deck and lets touches through, so that a swipe may begin on it.
 */
export const StyledBadge = styled(Image)`
  position: absolute;
  top: -${12 * unit}px;
  right: 0;
  width: ${width * 0.8}px;
  height: ${width * 0.2}px;
  pointer-events: none;
`;

/**
 * The minimum height holds the row's place before the buttons are there, and `box-none` leaves
 * touches beside them to what lies behind.
 */
export const StyledButtons = styled.View`
  min-height: ${44 * unit}px;
  flex-direction: row;
  align-items: flex-start;
  justify-content: center;
  gap: ${14 * unit}px;
  pointer-events: box-none;
`;

export const StyledNumbers = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${3 * unit}px;
`;

export const StyledCount = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.largest.pixels}px;
  font-weight: ${bold};
  font-variant: tabular-nums;
`;

export const StyledBar = styled.View`
  width: 2px;
  height: ${11 * unit}px;
  background-color: ${colors.white.rgba(0.5)};
  transform: rotate(35deg);
`;

export const StyledMax = styled(Text)`
  padding-top: ${4 * unit}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  font-variant: tabular-nums;
`;

export const StyledFailed = styled.View`
  align-items: center;
  gap: ${6 * unit}px;
  padding: ${12 * unit}px;
`;

export const StyledFailedText = styled(Text)`
  color: ${colors.white.hex};
  font-size: ${fontSizes.medium.pixels}px;
  text-align: center;
`;

/**
 * The radius is half the minimum height, which makes the ends fully round at that height.
 */
export const StyledRetry = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${14 * unit}px;
  border-radius: 22px;
  background-color: ${colors.white.hex};
`;

export const StyledRetryText = styled(Text)`
  color: ${colors.quorelPurple.hex};
  font-weight: ${bold};
`;
