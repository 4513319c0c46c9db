import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { CardCloseButton } from '@/components/CardModal/CardCloseButton';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { Pressable } from '@/components/Pressable/Pressable';
import { setVisibleGoldMemberPrModal } from '@/features/mainUserProfile/actions';
import { isNormalCharging } from '@/features/mainUserProfile/membership';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { visibleGoldMemberPrModalSelector } from '@/features/mainUserProfile/selectors';
import {
  goldMemberPrModalBackgroundSource,
  goldMemberPrModalButtonSource,
} from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

/** The pictures' widths over their heights. */
const ratio = { background: 331 / 699, button: 63 / 13 };
/** The whole picture is in sight, since its button stands at the bottom. */
const width = 0.8 * Math.min(Layout.screen.width, Layout.screen.height * ratio.background);

const styles = StyleSheet.create({
  picture: {
    width,
    height: width / ratio.background,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: 10 * unit,
    overflow: 'hidden',
    borderRadius: 15 * unit,
  },
  button: { width: 0.85 * width, height: (0.85 * width) / ratio.button, borderRadius: 3 * unit },
});

/** Raises the offer when the member has just become a plain paid one while the page was open. */
export function useGoldMemberPr(profile: MyProfile | undefined): void {
  const dispatch = useAppDispatch();
  const { normalChargingMember, goldChargingMember = false, isVip = false } = profile ?? {};
  const before = useRef<boolean>(undefined);
  useEffect(() => {
    // Before the first profile nobody knows whether the plan is new.
    const isNew = before.current === false;
    before.current = normalChargingMember;
    if (isNew && isNormalCharging(normalChargingMember ?? false, goldChargingMember, isVip)) {
      dispatch(setVisibleGoldMemberPrModal(true));
    }
  }, [normalChargingMember, goldChargingMember, isVip, dispatch]);
}

/** Offers the gold plan to men who have just got the plan below it. */
export function GoldMemberPrModal() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(visibleGoldMemberPrModalSelector);
  const hide = () => void dispatch(setVisibleGoldMemberPrModal(false));
  return (
    <FadeModal name={t('webPage.PurchaseGold')} isVisible={isVisible} onDismiss={hide}>
      <ImageBackground source={goldMemberPrModalBackgroundSource} style={styles.picture}>
        <Pressable
          accessibilityLabel={t('webPage.PurchaseGold')}
          onPress={() => {
            hide();
            openBilling(BillingWebPageDictionary.PurchaseGold, AccessFrom.MypagePrModal);
          }}
        >
          <Image source={goldMemberPrModalButtonSource} style={styles.button} />
        </Pressable>
      </ImageBackground>
      <CardCloseButton onPress={hide} />
    </FadeModal>
  );
}
