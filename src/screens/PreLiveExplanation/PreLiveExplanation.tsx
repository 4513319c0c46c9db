import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import cashIcon from '@assets/icons/live/cash.webp';

import { Gender } from '@/api/gender';
import { isJapan } from '@/api/servers';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { mayUseDevices, wayToSettings } from '@/features/calls/checkCallsPermissions';
import { fetchBankAccountRequested } from '@/features/editBank/actions';
import { isPearSelector } from '@/features/foregroundValidation/selectors';
import { fetchCashTransferRequested } from '@/features/liveCashExchange/actions';
import { cashTransferRequestsSelector, totalAmountSelector } from '@/features/liveCashExchange/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { BalanceCard } from '@/widgets/LiveEntry/BalanceCard';
import { LiveEntryButtons } from '@/widgets/LiveEntry/LiveEntryButtons';
import { useLiveAgePrompt } from '@/widgets/LiveEntry/useLiveAgePrompt';
import { BrowserBack } from '@/widgets/StackHeader/BrowserBack';

import { Explanation } from './Explanation';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  pending: { color: theme.colors.buttonRed.hex, fontSize: theme.fontSizes.smaller.pixels },
  foot: { paddingVertical: 5 * unit, paddingHorizontal: 10 * unit },
});

const text = (key: string) => t(`live.alerts.permissions.${key}`);

const offerSettings = () =>
  showAlert(text('Header'), ...wayToSettings(text('Body'), text('Later'), text('Settings')), {
    cancelable: false,
  });

function openLive(): void {
  const me = myProfileSelector(getState());
  if (me) navigateTo(RouteName.Live, { userId: me.userId, userName: me.name, city: me.city, age: me.age });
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
  const { isAgeConfirmed, askForAge, agePrompt } = useLiveAgePrompt(RouteName.PreLiveExplanation);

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
  const start = async () => {
    const hasDevices = await mayUseDevices('video');
    // She may have gone back from the question.
    if (currentRouteName() !== RouteName.PreLiveExplanation) return;
    if (!isAgeConfirmed) return void (hasDevices && askForAge());
    (hasDevices ? openLive : offerSettings)();
  };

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
      <Explanation />
      {(isInJapan || !isAgeConfirmed) && (
        <View style={styles.foot}>
          <NextButton disabled={!me} onPress={() => void start()}>
            {t('live.Ready')}
          </NextButton>
          <FootSpace />
        </View>
      )}
      {agePrompt}
    </View>
  );
}

export const PreLiveExplanationOptions = (): NativeStackNavigationOptions => ({
  title: t('preLiveExplanation.ScreenHeaderName'),
  // The system's own button has no id.
  headerLeft: (props) => <BrowserBack {...props} testID="CloseButtonPreLiveExplanation" />,
  headerRight: () => <LiveEntryButtons />,
});
