/*
 * Holds the looks of a row, its tick and the notice of the limit. The row sets name and tick side
 * by side, while the notice is laid over them and takes no room of its own.
 */
import { Image } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The height is fixed, so rows stay equally high whether a name takes one line or two.
 */
export const StyledListItemWrapper = styled(Pressable)`
  height: ${24 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${10 * unit}px;
  border-bottom-width: 0.5px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

/**
 * Lets a long name wrap instead of pushing the tick out of the row.
 */
export const StyledName = styled(Text)`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledIconWrapper = styled.View`
  width: ${8 * unit}px;
  height: 100%;
  justify-content: center;
`;

export const StyledIcon = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
`;

/**
 * Measured from the row's own edges, as it is rendered directly inside it; name and tick stay
 * where they are when it appears.
 */
export const StyledAlertWrapper = styled.View`
  position: absolute;
  top: ${3 * unit}px;
  right: ${6 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${4 * unit}px;
  background-color: ${colors.palePink.hex};
  border-radius: ${2.5 * unit}px;
`;

export const StyledAlertImage = styled(Image)`
  width: ${5 * unit}px;
  height: ${5 * unit}px;
  margin-right: ${2.5 * unit}px;
`;

export const StyledAlertText = styled(Text)`
  color: ${colors.accentRed.hex};
  font-family: ${fontWeights.regular.fontName};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.regular.numerical};
`;
