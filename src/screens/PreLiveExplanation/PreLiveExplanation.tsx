import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import explanation from '@assets/backgrounds/live/prelive_explanation.webp';
import cashIcon from '@assets/icons/live/cash.webp';

import { Gender } from '@/api/gender';
import { isJapan } from '@/api/servers';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { mayUseDevices } from '@/features/calls/checkCallsPermissions';
import { fetchBankAccountRequested } from '@/features/editBank/actions';
import { isPearSelector } from '@/features/foregroundValidation/selectors';
import { fetchCashTransferRequested } from '@/features/liveCashExchange/actions';
import { cashTransferRequestsSelector, totalAmountSelector } from '@/features/liveCashExchange/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { permissions } from '@/platform/permissions/permissions';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { AgeCertificationOverviewModal } from '@/widgets/AgeCertificationOverviewModal/AgeCertificationOverviewModal';
import { BalanceCard } from '@/widgets/LiveEntry/BalanceCard';
import { LiveHeaderRight } from '@/widgets/LiveEntry/LiveHeaderRight';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  content: { flexGrow: 1, justifyContent: 'center' },
  pending: { color: theme.colors.buttonRed.hex, fontSize: theme.fontSizes.smaller.pixels },
  foot: { paddingVertical: 5 * unit, paddingHorizontal: 10 * unit },
});

async function goLive(): Promise<void> {
  const text = (key: string) => t(`live.alerts.permissions.${key}`);
  if (!(await mayUseDevices('video'))) {
    return showAlert(
      text('Header'),
      text('Body'),
      [
        { text: text('Later'), style: 'cancel' },
        { text: text('Settings'), onPress: () => void permissions.openSettings() },
      ],
      { cancelable: false },
    );
  }
  const me = myProfileSelector(getState());
  if (me) navigateTo(RouteName.Live, { userId: me.userId, userName: me.name, city: me.city, age: me.age });
  return undefined;
}

/** A woman's way into casting: how it works, what she has earned, and the start. */
export function PreLiveExplanation() {
  const dispatch = useAppDispatch();
  const me = useAppSelector(myProfileSelector);
  const isMan = me?.gender === Gender.Man;
  const isInJapan = isJapan(useAppSelector(countrySelector));
  const isPear = useAppSelector(isPearSelector);
  const hasPending = useAppSelector(cashTransferRequestsSelector).length > 0;
  const pending = useAppSelector(totalAmountSelector);
  const [isAsked, setAsked] = useState(false);

  useEffect(() => {
    if (isMan) goBackFrom(RouteName.PreLiveExplanation);
  }, [isMan]);
  useFocusEffect(
    useCallback(() => {
      dispatch(fetchMyProfileRequested());
      dispatch(fetchCashTransferRequested());
      dispatch(fetchBankAccountRequested());
    }, [dispatch]),
  );
  const leave = () => {
    setAsked(false);
    goBackFrom(RouteName.PreLiveExplanation);
  };
  const isAgeKnown = Boolean(me?.ageConfirmedAt);

  return (
    <View style={styles.screen}>
      {!isPear && (
        <BalanceCard
          icon={cashIcon}
          caption={t('preLiveExplanation.RemainCashCaption')}
          value={me?.cash}
          buttonText={t('depositCash.ButtonTitle')}
          onPress={() => navigateTo(RouteName.LiveCashExchangeNavigator)}
        >
          {hasPending && (
            <Text style={styles.pending}>{`${t('preLiveExplanation.Pending')} ${pending ?? ''}`}</Text>
          )}
        </BalanceCard>
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <FullWidthImage source={explanation} />
      </ScrollView>
      {(isInJapan || !isAgeKnown) && (
        <View style={styles.foot}>
          <NextButton disabled={!me} onPress={() => (isAgeKnown ? void goLive() : setAsked(true))}>
            {t('live.Ready')}
          </NextButton>
          <FootSpace />
        </View>
      )}
      <AgeCertificationOverviewModal
        texts="modalLive"
        visible={isAsked}
        onPressCloseButton={leave}
        onPressDetailButton={() => {
          leave();
          navigateTo(RouteName.AgeCertificationNavigator);
        }}
      />
    </View>
  );
}

export const PreLiveExplanationOptions = (): NativeStackNavigationOptions => ({
  title: t('preLiveExplanation.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
  headerRight: () => <LiveHeaderRight />,
});
