import type { OnLanguagesChange, PhoneLanguages } from './contract';

/** Straight from the browser: the usual way also works out currencies and calendars, which delays the start. */
export const phoneLanguages: PhoneLanguages = () => {
  const [first = navigator.language, ...others] = navigator.languages;
  return [first, ...others];
};

export const onLanguagesChange: OnLanguagesChange = (listener) => {
  window.addEventListener('languagechange', listener);
  return () => window.removeEventListener('languagechange', listener);
};
