import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

export const StyledWrapper = styled(Pressable)`
  flex: 1;
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  margin: ${5 * base}px;
  padding: ${5 * base}px;
  background-color: ${colors.white.hex};
  border-radius: ${5 * base}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

/** Covers the tile's padding, so that the whole tile is filled. */
export const StyledLinearGradient = styled(LinearGradient)`
  flex: 1;
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  margin: ${-5 * base}px;
  border-radius: ${5 * base}px;
`;

export const StyledIconBadgeWrap = styled.View`
  position: relative;
  align-self: center;
`;

export const StyledIcon = styled(Image)`
  width: ${12 * base}px;
  height: ${12 * base}px;
  margin: 0 auto;
`;

export const StyledBadgeWrap = styled.View`
  position: absolute;
  top: ${-4 * base}px;
  right: ${-4 * base}px;
  min-width: ${10 * base}px;
  height: ${10 * base}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${2 * base}px;
  background-color: ${colors.quorelPink.hex};
  border-radius: ${5 * base}px;
`;

export const StyledBadgeText = styled(Text)`
  margin-top: ${-0.5 * base}px;
  color: ${colors.white.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.5 * fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledTest = styled(Text)`
  margin: ${4 * base}px auto 0;
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.name};
  text-align: center;
`;
