import { StyleSheet } from 'react-native';

import phone from '@assets/icons/chat/calls_phone_fill_icon.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { callCancel, callRequest } from '@/features/calls/actions';
import {
  baseInfoSelector,
  callTypeSelector,
  hasCoinsForSelector,
  isCallConfirmVisibleSelector,
  targetUserIdSelector,
} from '@/features/calls/selectors';
import { showPurchaseCoinAlert } from '@/features/chat/alerts';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { CoinPanel } from './CoinPanel';
import { ConfirmCard } from './ConfirmCard';

const styles = StyleSheet.create({
  call: {
    alignSelf: 'stretch',
    minHeight: 25 * unit,
    marginTop: 4 * unit,
    marginHorizontal: 8 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3 * unit,
    borderRadius: 12.5 * unit,
    backgroundColor: theme.colors.white.hex,
  },
  icon: { width: 10 * unit, height: 10 * unit },
  text: {
    color: theme.colors.quorelPurple.hex,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** The question before a call from a chat room. */
export function StartOfCallModal() {
  const dispatch = useAppDispatch();
  const isAsked = useAppSelector(isCallConfirmVisibleSelector);
  const hasPrices = useAppSelector(baseInfoSelector) !== undefined;
  const callType = useAppSelector(callTypeSelector) ?? 'voice';
  const userId = useAppSelector(targetUserIdSelector) ?? 0;
  const name = useAppSelector(profileSelector(userId))?.name ?? '';
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const hasCoins = useAppSelector(hasCoinsForSelector(callType));

  function placeCall() {
    if (hasCoins) return void dispatch(callRequest(callType, userId));
    dispatch(callCancel());
    void showPurchaseCoinAlert();
  }
  return (
    <ConfirmCard
      isVisible={isAsked && hasPrices}
      title={t(`calls.callConfirm.${callType === 'voice' ? 'VoiceTitle' : 'VideoTitle'}`, { name })}
    >
      {isMan && <CoinPanel />}
      <Pressable onPress={placeCall} style={styles.call}>
        <Image source={phone} style={styles.icon} />
        <Text style={styles.text}>{t('calls.callConfirm.Call')}</Text>
      </Pressable>
    </ConfirmCard>
  );
}
