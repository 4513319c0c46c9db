import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';

import coinIcon from '@assets/icons/live/coin.webp';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { SheetScrollView } from '@/components/BottomSheet/SheetScrollView';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { CommonPurchaseButton } from '@/components/PurchaseButton/CommonPurchaseButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { changeGeneralGiftFormVisible, fetchGeneralGiftsRequested } from '@/features/giftModal/actions';
import type { GiftType } from '@/features/giftModal/giftType';
import { giftsSelector, requestingSelector, visibleGiftFormSelector } from '@/features/giftModal/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const StyledGrid = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: ${3 * unit}px ${5 * unit}px ${6 * unit}px;
`;
const StyledCell = styled(Pressable)`
  width: ${100 / 3}%;
  align-items: center;
  padding-bottom: ${6 * unit}px;
`;
const StyledPicture = styled(Image)`
  width: 80%;
  aspect-ratio: 1;
`;
const StyledPrice = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${2 * unit}px;
`;
const StyledCoin = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
  margin-right: ${2 * unit}px;
`;
const StyledCoins = styled(Text)`
  color: ${colors.blackPrimary.hex};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
`;
const StyledFooter = styled.View`
  min-height: ${30 * unit}px;
  flex-direction: row;
  align-items: center;
  padding: ${4 * unit}px ${8 * unit}px;
  border-top-width: 1px;
  border-top-color: ${colors.dividerColor.hex};
`;
const StyledCaption = styled(Text)`
  margin-right: ${3 * unit}px;
  color: ${colors.secondaryText.hex};
`;
const StyledBalance = styled(StyledCoins)`
  flex: 1;
`;

interface GiftModalProps {
  giftType: GiftType;
  onPressSendButton: (giftId: number) => void;
}

/** The gifts with their prices, and what the member has to spend. The service says whether it is enough. */
export function GiftModal({ giftType, onPressSendButton }: GiftModalProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const isVisible = useAppSelector(visibleGiftFormSelector);
  const gifts = useAppSelector(giftsSelector(giftType));
  const requesting = useAppSelector(requestingSelector);
  const coins = useAppSelector((state) => myProfileSelector(state)?.coin);
  const afterwards = useRef<() => void>(undefined);

  useEffect(() => {
    dispatch(fetchGeneralGiftsRequested(giftType));
  }, [giftType, dispatch]);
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
    <BottomSheet
      isVisible={isVisible}
      name={t('chat.Gift')}
      height={height / 2}
      hasGrip
      onDismiss={close}
      onHidden={onHidden}
    >
      <SheetScrollView>
        <StyledGrid>
          {gifts.map(({ id, name, image, coin }) => (
            <StyledCell
              key={id}
              accessibilityLabel={`${name}, ${coin}`}
              onPress={() => {
                onPressSendButton(id);
                close();
              }}
            >
              <StyledPicture source={{ uri: image }} resizeMode="contain" />
              <StyledPrice>
                <StyledCoin source={coinIcon} resizeMode="contain" />
                <StyledCoins>{coin}</StyledCoins>
              </StyledPrice>
            </StyledCell>
          ))}
        </StyledGrid>
        {gifts.length === 0 && requesting && <Spinner />}
      </SheetScrollView>
      <StyledFooter>
        <StyledCoin source={coinIcon} resizeMode="contain" />
        <StyledCaption>{t('liveList.RemainCoin')}</StyledCaption>
        <StyledBalance>{coins}</StyledBalance>
        <CommonPurchaseButton buttonText={t('purchaseCoin.ButtonTitle')} onPress={buyCoins} />
      </StyledFooter>
    </BottomSheet>
  );
}
