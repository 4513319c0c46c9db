import { ScrollView, View } from 'react-native';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { useAccessibilitySetting } from '@/components/textSize';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

const TestId = { ScrollView: 'ScrollView', Wrapper: 'Wrapper' } as const;

/** Lets the phone's text size apply to the client's texts. */
export function AccessibilitySetting() {
  const [{ useDeviceSpecifiedTextSize }, update] = useAccessibilitySetting();
  useKarteTracking(KarteView.settingAccessibility);
  return (
    <SettingsMainContainer>
      <ScrollView testID={TestId.ScrollView}>
        <View testID={TestId.Wrapper}>
          <SettingsSwitch
            id="device_specified_text_size"
            label={t('settings.accessibilitySetting.DeviceSpecifiedTextSize')}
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
