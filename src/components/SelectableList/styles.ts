import { Image } from 'react-native';
import styled from 'styled-components/native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

export const StyledListItemWrapper = styled(Pressable)`
  height: ${24 * base}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 ${10 * base}px;
  border-bottom-width: 0.5px;
  border-bottom-color: ${colors.dividerColor.hex};
`;

export const StyledName = styled(Text)`
  flex-shrink: 1;
  color: ${colors.primaryText.hex};
  font-size: ${fontSizes.small.pixels}px;
`;

export const StyledIconWrapper = styled.View`
  width: ${8 * base}px;
  height: 100%;
  justify-content: center;
`;

export const StyledIcon = styled(Image)`
  width: ${8 * base}px;
  height: ${8 * base}px;
`;

export const StyledAlertWrapper = styled.View`
  position: absolute;
  top: ${3 * base}px;
  right: ${6 * base}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${4 * base}px;
  background-color: ${colors.palePink.hex};
  border-radius: ${2.5 * base}px;
`;

export const StyledAlertImage = styled(Image)`
  width: ${5 * base}px;
  height: ${5 * base}px;
  margin-right: ${2.5 * base}px;
`;

export const StyledAlertText = styled(Text)`
  color: ${colors.accentRed.hex};
  font-family: ${fontWeights.regular.fontName};
  font-size: ${fontSizes.smallest.pixels}px;
  font-weight: ${fontWeights.regular.numerical};
`;
