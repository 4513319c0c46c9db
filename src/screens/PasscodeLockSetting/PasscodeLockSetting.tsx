/*
 * Shows one switch for the passcode lock, whose position is read from the stored PIN and not kept
 * anywhere else. Turning it on opens the screen where a code is chosen; turning it off clears the
 * stored one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { Text } from '@/components/Text/Text';
import { clearPinStatus, hasPin } from '@/features/numberScreen/pin';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  explanation: {
    padding: 10 * unit,
    color: theme.colors.secondaryText.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    lineHeight: 1.6 * theme.fontSizes.smaller.pixels,
  },
});

/** Whether the client asks for a passcode. It is on once one has been chosen. */
export function PasscodeLockSetting() {
  const [isOn, setOn] = useState(false);
  // Memoized because useFocusEffect runs again whenever its callback changes.
  const look = useCallback(() => void hasPin().then(setOn), []);
  // Coming back from choosing a code focuses this screen again, and that is how the switch learns
  // whether one was set.
  useFocusEffect(look);

  function change(isWanted: boolean) {
    // The switch isn't set here: if the member leaves without choosing, it must stay off.
    if (isWanted) return navigateTo(RouteName.PasscodeLock, { type: 'choose' });
    // Shows off at once; the look after clearing then corrects it to what is really stored.
    setOn(false);
    void clearPinStatus().then(look);
    return undefined;
  }

  return (
    <SettingsMainContainer testID="Wrapper">
      <SettingsSwitch
        id="passcodeLock"
        label={t('settings.passcodeLockSetting.ScreenHeaderName')}
        isEnabled={isOn}
        onToggleSwitchHandler={change}
      />
      <Text style={styles.explanation}>{t('settings.passcodeLockSetting.DetailText')}</Text>
    </SettingsMainContainer>
  );
}

export const PasscodeLockSettingOptions = settingsFormOptions(
  'settings.passcodeLockSetting.ScreenHeaderName',
);
