import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { ToggleSwitcher, type ToggleSwitcherProps } from '@/components/ToggleSwitcher/ToggleSwitcher';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: unit * 28,
    paddingHorizontal: unit * 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  label: { flexShrink: 1, marginRight: unit * 5 },
});

export interface SettingsSwitchProps extends Omit<ToggleSwitcherProps, 'accessibilityLabel' | 'isEnabled'> {
  label: string;
  /** Until it is known, nobody reads from a switch what isn't so. */
  isEnabled: boolean | undefined;
}

/** A setting that is on or off, with its name beside it. */
export const SettingsSwitch = ({ label, isEnabled, ...toggle }: SettingsSwitchProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {isEnabled !== undefined && (
      <ToggleSwitcher {...toggle} isEnabled={isEnabled} accessibilityLabel={label} />
    )}
  </View>
);
