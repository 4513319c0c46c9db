import { use, useRef } from 'react';

import { isPearSelector } from '@/features/foregroundValidation/selectors';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { getState } from '@/store/instance';

import { RoomContext } from './Room';
import { PaidMemberPromotionModal } from './input/SendGateModals';

/** Tells which plan it takes to read a message that is hidden. */
export function HiddenMessageOffer({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { partner } = use(RoomContext);
  const wantsMore = useRef(false);
  return (
    <PaidMemberPromotionModal
      visible={isVisible}
      targetUserName={partner.userName}
      visibleHeaderImage={!isPearSelector(getState())}
      onPressCloseButton={onClose}
      onPressDetailButton={() => {
        wantsMore.current = true;
        onClose();
      }}
      onHidden={() => {
        if (wantsMore.current)
          openBilling(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.MessageBlur);
        wantsMore.current = false;
      }}
    />
  );
}
