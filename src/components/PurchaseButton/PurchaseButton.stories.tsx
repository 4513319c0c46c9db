import { View } from 'react-native';

import plus from '@assets/icons/my_page/plus.webp';

import type { Stories } from '@/catalogue/stories';

import {
  CommonPurchaseButtonWrapper,
  MyPagePurchaseConsumableButtonText,
  MyPagePurchaseConsumableButtonWrapper,
  StyledImage,
  StyledQuorelPlusWhiteIcon,
  type PurchaseButtonLook,
} from './styles';

const PurchaseButton = (look: PurchaseButtonLook) => (
  <View style={{ flexDirection: 'row', paddingTop: 8 }}>
    <CommonPurchaseButtonWrapper>
      <MyPagePurchaseConsumableButtonWrapper {...look}>
        {look.$quorelPlusButton ? (
          <StyledQuorelPlusWhiteIcon />
        ) : (
          <MyPagePurchaseConsumableButtonText {...look}>購入・Buy</MyPagePurchaseConsumableButtonText>
        )}
        {!look.$hidePlusButton && <StyledImage source={plus} />}
      </MyPagePurchaseConsumableButtonWrapper>
    </CommonPurchaseButtonWrapper>
  </View>
);

export const stories: Stories = {
  'with a plus sign': () => <PurchaseButton />,
  'plus membership': () => <PurchaseButton $quorelPlusButton />,
  'without a plus sign': () => <PurchaseButton $hidePlusButton />,
};
