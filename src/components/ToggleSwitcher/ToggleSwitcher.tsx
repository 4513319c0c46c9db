import { Platform, Switch } from 'react-native';

import { theme } from '@/theme/theme';

const { quorelPurple, toggleSwitchBackgroundInactive: grey, white } = theme.colors;

export interface ToggleSwitcherProps {
  /** The setting's own id, given back with each change. */
  id: string;
  /** What the switch shows: it doesn't move by itself. */
  isEnabled: boolean;
  onToggleSwitchHandler: (isEnabled: boolean, id: string) => void;
  accessibilityLabel?: string;
  testID?: string;
}

// The browser's switch has a colour of its own for the thumb while it is on.
const browserColors = Platform.OS === 'web' ? { activeThumbColor: white.hex } : {};

/** The switch of a setting. */
export const ToggleSwitcher = ({
  id,
  isEnabled,
  onToggleSwitchHandler,
  accessibilityLabel,
  testID,
}: ToggleSwitcherProps) => (
  <Switch
    {...browserColors}
    value={isEnabled}
    onValueChange={(value) => onToggleSwitchHandler(value, id)}
    trackColor={{ false: grey.hex, true: quorelPurple.hex }}
    thumbColor={white.hex}
    ios_backgroundColor={grey.hex}
    accessibilityLabel={accessibilityLabel}
    testID={testID}
  />
);
