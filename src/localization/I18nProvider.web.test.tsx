/*
 * Changes the browser's languages while the provider is shown and after it is gone, and checks the
 * texts and the day names that follow.
 */
import { act, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';

import { I18nProvider } from './I18nProvider';
import { t } from './translate';

/**
 * The async act waits for the change of dictionary that the event sets off, so that t can be asked
 * right after.
 */
const browserChangesTo = (...languages: string[]) =>
  act(async () => {
    // navigator.languages is a getter, so the spy replaces the getter and not a value.
    jest.spyOn(navigator, 'languages', 'get').mockReturnValue(languages);
    window.dispatchEvent(new Event('languagechange'));
  });

it('follows the language while it is shown', async () => {
  const { unmount } = render(<I18nProvider>shown</I18nProvider>);
  expect(screen.getByText('shown')).toBeTruthy();

  await browserChangesTo('ja');
  expect(t('common.Close')).toBe('閉じる');
  // 22 December 2026 is a Tuesday; its Japanese name shows that dayjs changed together with the
  // texts.
  expect(dayjs('2026-12-22').format('dddd')).toBe('火曜日');

  // There is no French dictionary, so the second choice, Indonesian, wins.
  await browserChangesTo('fr-FR', 'id-ID');
  expect(t('common.Close')).toBe('Tutup');

  // Unmounting ends the subscription, so the later change to Japanese leaves the Indonesian text.
  unmount();
  await browserChangesTo('ja');
  expect(t('common.Close')).toBe('Tutup');
});
