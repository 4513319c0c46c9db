import type { ViewProps } from 'react-native';

import plus from '@assets/icons/my_page/plus.webp';

import { fittedFontSize } from '@/components/fittedFontSize';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import {
  CommonPurchaseButtonWrapper,
  MyPagePurchaseConsumableButtonText,
  MyPagePurchaseConsumableButtonWrapper,
  StyledImage,
  StyledQuorelPlusWhiteIcon,
} from './styles';

export interface CommonPurchaseButtonProps extends ViewProps {
  buttonText?: string;
  onPress: () => void;
  /** Sells the plus membership and shows its logo. */
  quorelPlusButton?: boolean;
  /** For what isn't bought, such as a proof of age. */
  hidePlusButton?: boolean;
  testID?: string;
}

/** For a text in the narrowest place: one of three in a row. */
const room = (Layout.screen.width - 20 * unit) / 3 - 18 * unit;
const fontSize = theme.fontSizes.smaller.pixels - 0.5;

/** One of the buttons in a row that lead to what a member can buy. Other properties are those of its box. */
export function CommonPurchaseButton({
  buttonText,
  onPress,
  quorelPlusButton = false,
  hidePlusButton = false,
  testID,
  ...box
}: CommonPurchaseButtonProps) {
  const look = { $quorelPlusButton: quorelPlusButton, $hidePlusButton: hidePlusButton };
  return (
    <CommonPurchaseButtonWrapper {...box}>
      <MyPagePurchaseConsumableButtonWrapper
        {...look}
        accessibilityLabel={buttonText ?? 'quorel plus'}
        onPress={onPress}
        testID={testID}
      >
        {buttonText !== undefined && (
          <MyPagePurchaseConsumableButtonText
            {...look}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={{ fontSize: fittedFontSize(buttonText, room, fontSize) }}
          >
            {buttonText}
          </MyPagePurchaseConsumableButtonText>
        )}
        {quorelPlusButton && <StyledQuorelPlusWhiteIcon />}
        {!hidePlusButton && <StyledImage source={plus} />}
      </MyPagePurchaseConsumableButtonWrapper>
    </CommonPurchaseButtonWrapper>
  );
}
