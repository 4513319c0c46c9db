import { type ReactNode, useEffect } from 'react';

import { onLanguagesChange } from '@/platform/languages/languages';

import { setI18nConfig } from './translate';

async function follow() {
  try {
    await setI18nConfig();
  } catch {
    // Without a connection the former language stays.
  }
}

/** Follows a change of the phone's language while the client runs. */
export function I18nProvider({ children }: { children: ReactNode }) {
  useEffect(() => onLanguagesChange(() => void follow()), []);
  return children;
}
