import { Image } from 'react-native';
import styled from 'styled-components/native';

import quorelPlus from '@assets/icons/quorel_plus_white_icon.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

interface PurchaseButtonLook {
  /** Sells the plus membership and shows its logo in place of a label. */
  $quorelPlusButton?: boolean;
  /** Shows no plus sign at its corner. */
  $hidePlusButton?: boolean;
}

export const CommonPurchaseButtonWrapper = styled.View`
  flex: 1;
  height: 44px;
  margin: 0 ${5 * unit}px ${8 * unit}px ${5 * unit}px;
  justify-content: center;
`;

export const MyPagePurchaseConsumableButtonWrapper = styled(Pressable).attrs({
  accessibilityRole: 'button',
  // The button is lower than a finger is wide; the box around it isn't.
  hitSlop: { top: (44 - 18 * unit) / 2, bottom: (44 - 18 * unit) / 2 },
})<PurchaseButtonLook>`
  height: ${18 * unit}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 0 ${3 * unit}px;
  border-radius: ${2.5 * unit}px;
  background-color: ${({ $quorelPlusButton, $hidePlusButton }) =>
    ($quorelPlusButton || $hidePlusButton ? colors.quorelPurple : colors.statusButtonBackground).hex};
`;

export const MyPagePurchaseConsumableButtonText = styled(Text)<PurchaseButtonLook>`
  margin-left: ${unit}px;
  color: ${({ $hidePlusButton }) => ($hidePlusButton ? colors.white : colors.quorelPurple).hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.smaller.pixels - 0.5}px;
  font-weight: ${fontWeights.bold.numerical};
`;

/** The plus sign that sticks out of the button's corner. */
export const StyledImage = styled(Image)`
  position: absolute;
  top: ${-3 * unit}px;
  right: ${-4.5 * unit}px;
  width: ${10 * unit}px;
  height: ${10 * unit}px;
  background-color: transparent;
`;

export const StyledQuorelPlusWhiteIcon = styled(Image).attrs({
  source: quorelPlus,
  resizeMode: 'contain',
  accessibilityLabel: 'Quorel Plus',
})`
  width: 90%;
  height: 64%;
`;
