import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { Text } from '@/components/Text/Text';
import { useAccessibilitySetting } from '@/components/textSize';
import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { t } from '@/localization/translate';
import { marketing } from '@/platform/marketing/marketing';
import { theme, unit } from '@/theme/theme';

const TestId = { ScrollView: 'ScrollView', Wrapper: 'Wrapper' } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: unit * 28,
    paddingHorizontal: unit * 10,
    backgroundColor: theme.colors.white.hex,
  },
  label: { flexShrink: 1, marginRight: unit * 5 },
});

/** Lets the phone's text size apply to the client's texts. */
export function AccessibilitySetting() {
  const [{ useDeviceSpecifiedTextSize }, update] = useAccessibilitySetting();
  const label = t('settings.accessibilitySetting.DeviceSpecifiedTextSize');
  useEffect(() => marketing.view('setting_accessibility'), []);
  return (
    <SettingsMainContainer>
      <ScrollView testID={TestId.ScrollView}>
        <View testID={TestId.Wrapper} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <ToggleSwitcher
            id="device_specified_text_size"
            accessibilityLabel={label}
            isEnabled={useDeviceSpecifiedTextSize}
            onToggleSwitchHandler={() =>
              update((previous) => ({
                ...previous,
                useDeviceSpecifiedTextSize: !previous.useDeviceSpecifiedTextSize,
              }))
            }
          />
        </View>
      </ScrollView>
    </SettingsMainContainer>
  );
}

export const AccessibilitySettingOptions = settingsFormOptions(
  'settings.accessibilitySetting.ScreenHeaderName',
);
