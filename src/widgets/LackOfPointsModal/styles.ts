import styled from 'styled-components/native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;
const white = colors.white.hex;

export const StyledBox = styled.View`
  align-self: stretch;
  align-items: center;
  margin: 0 ${15 * unit}px;
  padding: ${10 * unit}px ${10 * unit}px ${4 * unit}px;
  border-radius: ${10 * unit}px;
  background-color: ${colors.quorelPurple.hex};
`;

export const StyledTitle = styled(Text).attrs({ accessibilityRole: 'header' })`
  color: ${white};
  font-size: ${fontSizes.large.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  line-height: ${1.4 * fontSizes.large.pixels}px;
  text-align: center;
`;

export const StyledFace = styled(Image)`
  width: ${36 * unit}px;
  height: ${36 * unit}px;
  margin: ${5 * unit}px 0 ${2 * unit}px;
`;

export const StyledLabel = styled(Text)`
  flex-shrink: 1;
  color: ${white};
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledPurchase = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  align-self: stretch;
  min-height: ${25 * unit}px;
  margin-top: ${5 * unit}px;
  border-radius: ${12.5 * unit}px;
  background-color: ${white};
  box-shadow: ${boxShadow.general};
  elevation: 2;
`;

export const StyledPointIcon = styled(Image)`
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  margin-right: ${4 * unit}px;
`;

export const StyledPurchaseText = styled(Text)`
  font-size: ${fontSizes.medium.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;

export const StyledDetail = styled(Pressable)`
  min-height: 44px;
  justify-content: center;
  margin-top: ${2 * unit}px;
`;

export const StyledDetailText = styled(Text)`
  color: ${white};
  font-weight: ${fontWeights.bold.numerical};
  text-decoration-line: underline;
`;

export const StyledClose = styled(Pressable)`
  margin-top: ${5 * unit}px;
  padding: ${4 * unit}px;
`;

export const StyledCloseIcon = styled(Image)`
  width: ${15 * unit}px;
  height: ${15 * unit}px;
`;
