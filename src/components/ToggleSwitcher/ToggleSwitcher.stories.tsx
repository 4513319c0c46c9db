/*
 * Shows the switch twice: once with state that follows it, once with a handler that ignores each
 * change, so `isEnabled` stays false.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { ToggleSwitcher } from './ToggleSwitcher';

function Setting() {
  // The setter can be the handler itself, since it ignores the id passed second.
  const [isEnabled, setEnabled] = useState(true);
  return (
    <ToggleSwitcher
      id="setting"
      isEnabled={isEnabled}
      onToggleSwitchHandler={setEnabled}
      accessibilityLabel={t('main.header.Settings')}
    />
  );
}

export const stories: Stories = {
  Setting,
  'Stays off': () => (
    <ToggleSwitcher
      id="setting"
      isEnabled={false}
      onToggleSwitchHandler={() => {}}
      accessibilityLabel={t('main.header.Settings')}
    />
  ),
};
