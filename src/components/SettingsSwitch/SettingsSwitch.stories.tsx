/*
 * Shows a settings switch that starts off, with its state held by the story.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { SettingsSwitch } from './SettingsSwitch';

function Setting() {
  // The setter is the handler itself, so whatever the switch reports becomes its next state.
  const [isEnabled, setEnabled] = useState(false);
  return (
    <SettingsSwitch
      id="setting"
      label={t('settings.privateModeSetting.ScreenHeaderName')}
      isEnabled={isEnabled}
      onToggleSwitchHandler={setEnabled}
    />
  );
}

export const stories: Stories = { Setting };
