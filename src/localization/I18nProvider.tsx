import { type ReactNode, useEffect } from 'react';

import { onLanguagesChange } from '@/platform/languages/languages';

import { setI18nConfig } from './translate';

/** Follows a change of the phone's language while the client runs. */
export function I18nProvider({ children }: { children: ReactNode }) {
  useEffect(() => onLanguagesChange(setI18nConfig), []);
  return children;
}
