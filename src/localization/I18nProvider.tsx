import { useLocales } from 'expo-localization';
import { type ReactNode, useEffect, useRef } from 'react';

import { setI18nConfig } from './translate';

/** Follows a change of the phone's language while the app runs. */
export function I18nProvider({ children }: { children: ReactNode }) {
  const locales = useLocales();
  const configured = useRef(locales);
  useEffect(() => {
    if (configured.current === locales) return;
    configured.current = locales;
    setI18nConfig();
  }, [locales]);
  return children;
}
