/*
 * Styled parts for a scene with a header, tabs and an empty state, and for the invitation card
 * that opens over it. Sizes are mostly multiples of the theme's unit, so they follow it together,
 * while the heights of the bars are plain pixels. Values from the theme and the layout are read
 * once, when the module loads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'react-native';
import styled from 'styled-components/native';

import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledScene = styled(SceneContainer)`
  flex: 1;
  background-color: ${colors.generalAppBackground.hex};
`;

export const StyledHeader = styled.View`
  min-height: 52px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${unit * 6}px;
`;

export const StyledTabs = styled.View`
  flex-direction: row;
`;

export const StyledTab = styled(Pressable)`
  flex: 1;
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;

/**
 * Built on StyledTabs, so it keeps the row direction. The 58 pixels include the border line, which
 * leaves 57 for the tabs.
 */
export const StyledBottomTabs = styled(StyledTabs)`
  height: 58px;
  border-top-width: 1px;
  border-top-color: ${colors.dividerColor.hex};
`;

/**
 * The height is set outright because a view that is only as tall as its content would leave
 * justify-content no room to centre in. The 120 units are taken off the full screen height.
 */
export const StyledEmpty = styled.View`
  height: ${Layout.screen.height - unit * 120}px;
  justify-content: center;
`;

// The invitation

export const StyledInvitation = styled.View`
  width: 100%;
  max-width: ${unit * 180}px;
  align-items: center;
  padding: 0 ${unit * 12}px;
`;

/**
 * Start and end share the same y, so the colours run straight from the left edge to the right.
 */
export const StyledCard = styled(LinearGradient).attrs({
  colors: [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
})`
  width: 100%;
  align-items: center;
  padding: ${unit * 15}px ${unit * 10}px ${unit * 12}px;
  border-radius: ${unit * 10}px;
`;

export const StyledLock = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${unit * 40}px;
  height: ${unit * 40}px;
`;

export const StyledTitle = styled(Text)`
  margin-top: ${unit * 8}px;
  color: ${colors.white.hex};
  font-size: ${fontSizes.larger.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  text-align: center;
`;

/**
 * The line height is reckoned from the small font size, 24 pixels for a size of 15, yet no font
 * size is set here.
 */
export const StyledCaption = styled(Text).attrs(balanced)`
  margin: ${unit * 6}px 0 ${unit * 12}px;
  color: ${colors.white.hex};
  line-height: ${fontSizes.small.pixels * 1.6}px;
  text-align: center;
`;

/**
 * Larger than its icon: 28 units against 20 leave 4 more on each side that still take the press.
 */
export const StyledClose = styled(Pressable)`
  width: ${unit * 28}px;
  height: ${unit * 28}px;
  margin-top: ${unit * 8}px;
  align-items: center;
  justify-content: center;
`;

export const StyledCloseIcon = styled(Image).attrs({ resizeMode: 'contain' })`
  width: ${unit * 20}px;
  height: ${unit * 20}px;
`;
