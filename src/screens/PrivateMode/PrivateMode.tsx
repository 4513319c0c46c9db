import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { Text } from '@/components/Text/Text';
import { KarteView } from '@/features/karte/views';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { requestingSelector as profileRequestingSelector } from '@/features/mainUserProfile/selectors';
import { changePrivateModeSettingRequested } from '@/features/privateModeSetting/actions';
import { isPrivateSelector, requestingSelector } from '@/features/privateModeSetting/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

const TestId = {
  Wrapper: 'Wrapper',
  ToggleSwitch: 'ToggleSwitch',
  ToDetailPageButton: 'ToDetailPageButton',
} as const;

const styles = StyleSheet.create({
  more: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 10 * unit,
  },
  moreText: { color: theme.colors.secondaryText.hex, fontSize: theme.fontSizes.smaller.pixels },
  arrow: { width: 5 * unit, height: 5 * unit, marginLeft: 2 * unit },
});

/** Hides from other members whether this one is online. */
export function PrivateMode() {
  const dispatch = useAppDispatch();
  const isPrivate = useAppSelector(isPrivateSelector);
  const isBusy = useAppSelector((state) => profileRequestingSelector(state) || requestingSelector(state));
  useKarteTracking(KarteView.settingPrivateMode);
  useEffect(() => void dispatch(fetchMyProfileRequested()), [dispatch]);
  return (
    <SettingsMainContainer testID={TestId.Wrapper}>
      <SettingsSwitch
        id="changePrivateModeSetting"
        testID={TestId.ToggleSwitch}
        label={t('settings.privateModeSetting.ScreenHeaderName')}
        isEnabled={isPrivate}
        onToggleSwitchHandler={(isWanted) => dispatch(changePrivateModeSettingRequested(isWanted))}
      />
      <Pressable
        testID={TestId.ToDetailPageButton}
        onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.SeeMorePrivateMode })}
        style={styles.more}
      >
        <Text style={styles.moreText}>{t('settings.privateModeSetting.CheckTheDetail')}</Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </Pressable>
      <DarkIndicator loading={isBusy} />
    </SettingsMainContainer>
  );
}

export const PrivateModeOptions = settingsFormOptions('settings.privateModeSetting.ScreenHeaderName');
