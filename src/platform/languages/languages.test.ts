/*
 * Changes the phone's languages behind a mock and plays the app's state changes by hand, to check
 * that the listener hears only of real differences.
 */
import { getLocales, type Locale } from 'expo-localization';
import { AppState } from 'react-native';

import { onLanguagesChange, phoneLanguages } from './languages';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

it('tells of other languages when the member comes back from the phone’s settings', () => {
  const speaks = (languageTag: string) =>
    jest.mocked(getLocales).mockReturnValue([{ languageTag } as Locale]);
  const comeBack = jest.spyOn(AppState, 'addEventListener');
  const heard: string[] = [];
  speaks('ja-JP');
  onLanguagesChange(() => heard.push(phoneLanguages()[0]));
  // The handler registered with `AppState`, called directly below.
  const changeState = comeBack.mock.lastCall?.[1];
  changeState?.('active');
  speaks('id-ID');
  changeState?.('background');
  changeState?.('active');
  // Nothing has changed since the last return, so `id-ID` is heard once.
  changeState?.('active');
  expect(heard).toEqual(['id-ID']);
});
