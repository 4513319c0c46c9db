import { useCallback, useEffect, useRef } from 'react';

import { FailedView } from '@/components/EmptyView/FailedView';
import { CommonPurchaseButton } from '@/components/PurchaseButton/CommonPurchaseButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { changeGeneralGiftFormVisible, fetchGeneralGiftsRequested } from '@/features/giftModal/actions';
import type { GiftType } from '@/features/giftModal/giftType';
import { giftsSelector, requestingSelector, visibleGiftFormSelector } from '@/features/giftModal/selectors';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GiftSheet } from '@/widgets/GiftSheet/GiftSheet';

interface GiftModalProps {
  giftType: GiftType;
  onPressSendButton: (giftId: number) => void;
}

/** The gifts for a chat, with a way to more coins. */
export function GiftModal({ giftType, onPressSendButton }: GiftModalProps) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(visibleGiftFormSelector);
  const gifts = useAppSelector(giftsSelector(giftType));
  const requesting = useAppSelector(requestingSelector);
  const afterwards = useRef<() => void>(undefined);

  const fetch = useCallback(() => void dispatch(fetchGeneralGiftsRequested(giftType)), [giftType, dispatch]);
  useEffect(fetch, [fetch]);
  useEffect(() => () => void dispatch(changeGeneralGiftFormVisible()), [dispatch]);

  const close = () => dispatch(changeGeneralGiftFormVisible());
  const buyCoins = () => {
    afterwards.current = () =>
      openBilling(BillingWebPageDictionary.PurchaseCoin, AccessFrom.MessageGiftModal);
    close();
  };
  const onHidden = () => {
    afterwards.current?.();
    afterwards.current = undefined;
  };

  return (
    <GiftSheet
      isVisible={isVisible}
      name={t('chat.Gift')}
      gifts={gifts}
      onChoose={(id) => {
        onPressSendButton(id);
        close();
      }}
      below={
        gifts.length === 0 && (requesting ? <Spinner /> : <FailedView imageSource={null} onRetry={fetch} />)
      }
      onDismiss={close}
      onHidden={onHidden}
    >
      <CommonPurchaseButton buttonText={t('purchaseCoin.ButtonTitle')} onPress={buyCoins} />
    </GiftSheet>
  );
}
