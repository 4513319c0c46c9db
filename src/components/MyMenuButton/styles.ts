import { LinearGradient } from 'expo-linear-gradient';
import { Image } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

export const StyledWrapper = styled(Pressable)`
  flex: 1;
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  margin: ${5 * unit}px;
  padding: ${5 * unit}px;
  background-color: ${colors.white.hex};
  border-radius: ${5 * unit}px;
  box-shadow: ${theme.boxShadow.general};
  elevation: 10;
`;

/** Covers the tile's padding, so that the whole tile is filled. */
export const StyledLinearGradient = styled(LinearGradient)`
  flex: 1;
  aspect-ratio: 1;
  align-items: center;
  justify-content: center;
  margin: ${-5 * unit}px;
  border-radius: ${5 * unit}px;
`;

export const StyledIconBadgeWrap = styled.View`
  position: relative;
  align-self: center;
`;

export const StyledIcon = styled(Image)`
  width: ${12 * unit}px;
  height: ${12 * unit}px;
  margin: 0 auto;
`;

export const StyledBadgeWrap = styled.View`
  position: absolute;
  top: ${-4 * unit}px;
  right: ${-4 * unit}px;
  min-width: ${10 * unit}px;
  height: ${10 * unit}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${2 * unit}px;
  background-color: ${colors.quorelPink.hex};
  border-radius: ${5 * unit}px;
`;

export const StyledBadgeText = styled(Text)`
  margin-top: ${-0.5 * unit}px;
  color: ${colors.white.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels}px;
  line-height: ${1.5 * fontSizes.smaller.pixels}px;
  text-align: center;
`;

export const StyledTest = styled(Text)`
  margin: ${4 * unit}px auto 0;
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels}px;
  font-weight: ${fontWeights.bold.name};
  text-align: center;
`;

export const StyledStatus = styled(LinearGradient)`
  position: absolute;
  top: ${-3 * unit}px;
  left: ${-2 * unit}px;
  max-width: 100%;
  padding: ${unit}px ${4 * unit}px;
  border-radius: ${5 * unit}px;
`;

export const StyledStatusText = styled(Text)<{ $isNews: boolean }>`
  color: ${({ $isNews }) => ($isNews ? colors.white : colors.groupText).hex};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
