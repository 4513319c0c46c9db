import { getLocales } from 'expo-localization';

import { onAppStateChange } from '../appState/appState';
import type { OnLanguagesChange, PhoneLanguages } from './contract';

export const phoneLanguages: PhoneLanguages = () => {
  const [first, ...others] = getLocales();
  return [first.languageTag, ...others.map(({ languageTag }) => languageTag)];
};

/** The languages are changed in the phone's settings, so a change shows when the member comes back. */
export const onLanguagesChange: OnLanguagesChange = (listener) => {
  let known = phoneLanguages().join();
  return onAppStateChange((state) => {
    if (state !== 'active') return;
    const now = phoneLanguages().join();
    if (now !== known) listener();
    known = now;
  });
};
