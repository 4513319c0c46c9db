import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import phone from '@assets/icons/chat/calls_phone_icon.webp';
import video from '@assets/icons/chat/calls_video_icon.webp';
import coinIcon from '@assets/icons/my_page/remain_coin.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { CallType } from '@/features/calls/records';
import { minutesAvailableSelector } from '@/features/calls/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const purple = colors.quorelPurple.hex;

const styles = StyleSheet.create({
  panel: {
    width: '90%',
    marginTop: 6 * unit,
    padding: 6 * unit,
    alignItems: 'center',
    borderRadius: 6 * unit,
    backgroundColor: colors.white.hex,
  },
  heading: { color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 3 * unit },
  coins: {
    flexShrink: 1,
    color: purple,
    fontSize: 2.2 * fontSizes.larger.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  coinIcon: { width: 14 * unit, height: 14 * unit },
  kinds: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 3 * unit },
  kind: { flex: 1, alignItems: 'center', paddingHorizontal: 3 * unit },
  second: { borderLeftWidth: 1, borderLeftColor: colors.dividerColor.hex },
  name: { flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  nameText: { flexShrink: 1, fontSize: fontSizes.smaller.pixels },
  icon: { width: 10 * unit, height: 10 * unit, tintColor: purple },
  minutes: { color: purple, fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical },
  available: { color: colors.darkGray.hex, fontSize: fontSizes.smaller.pixels, textAlign: 'center' },
  buy: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 2 * unit },
  buyText: { color: colors.white.hex, fontWeight: fontWeights.bold.numerical },
  arrow: { width: 5 * unit, height: 5 * unit, tintColor: colors.white.hex },
});

interface KindProps {
  callType: CallType;
  icon: ImageSourcePropType;
  name: string;
}

function Kind({ callType, icon, name }: KindProps) {
  const minute = useAppSelector(minutesAvailableSelector(callType));
  return (
    <View style={[styles.kind, callType === 'video' && styles.second]}>
      <View style={styles.name}>
        <Image source={icon} style={styles.icon} />
        <Text style={styles.nameText}>{name}</Text>
      </View>
      <Text style={styles.available}>
        <Text style={styles.minutes}>{t('calls.callConfirm.MinuteWithValue', { minute })}</Text>{' '}
        {t('calls.callConfirm.CallAvailable')}
      </Text>
    </View>
  );
}

/** What a man's coins pay, and where he gets more. */
export function CoinPanel() {
  const coin = useAppSelector((state) => myProfileSelector(state)?.coin);
  return (
    <>
      <View style={styles.panel}>
        <Text style={styles.heading}>{t('calls.callConfirm.YourPointsTitle')}</Text>
        <View style={styles.balance}>
          <Image source={coinIcon} style={styles.coinIcon} />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.coins}>
            {coin}
          </Text>
        </View>
        <View style={styles.kinds}>
          <Kind callType="voice" icon={phone} name={t('calls.VoiceCall')} />
          <Kind callType="video" icon={video} name={t('calls.VideoCall')} />
        </View>
      </View>
      <Pressable onPress={() => openBilling(BillingWebPageDictionary.PurchaseCoin)} style={styles.buy}>
        <Text style={styles.buyText}>{t('calls.callConfirm.PurchasePoints')}</Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </Pressable>
    </>
  );
}
