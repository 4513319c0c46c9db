/*
 * Checks who is told when free likes begin, and what the banner does when they end. Most cases go
 * through `show`, which fills a store, draws the banner and the modal together and then starts the
 * free time. The case of rows being read draws the banner alone, and the last one calls
 * `isComeback` directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { RowsAreRead } from '@/components/List/steady';
import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { unlimitedFreeLikeRequestSucceeded } from '@/features/unlimitedFreeLike/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import type { CountryRecord } from '@/features/welcome/countries';
import { testStore } from '@/store/testStore';

import { FeverTimeModal, isComeback } from './FeverTimeModal';
import { PromoteLikeBanner } from './PromoteLikeBanner';

// There is no navigator around these components, and the real `useIsFocused` throws without one.
// The rest of the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

/**
 * The order matters: gender, country and daily pickup are in the store before the free time
 * starts, so the start is judged with all three known. The returned `begin` lets a case start it a
 * second time.
 */
async function show(gender: Gender, country: 'JP' | 'ID', dailyPickup = false) {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ gender } as MyProfile));
  store.dispatch(saveCountryRequested({ country_code: country } as CountryRecord));
  store.dispatch(
    foregroundValidateSucceeded({ dailyPickup, featureFlags: [] } as unknown as ForegroundValidateSuccess),
  );
  await render(
    <Provider store={store}>
      <PromoteLikeBanner />
      <FeverTimeModal />
    </Provider>,
  );
  // Shows that nothing counts down before the start, so whatever appears later comes from `begin`.
  expect(screen.queryByText('30:00')).toBeNull();
  const begin = () => act(async () => void store.dispatch(unlimitedFreeLikeRequestSucceeded(true, 1800)));
  await begin();
  return { begin };
}
const { Man, Woman } = Gender;
const button = () => screen.queryByRole('button', { name: 'Start liking' });

// The first row is the one that is told; each other row changes a single condition of it, so a
// failure points to that condition.
it.each([
  [Man, 'JP', false, true],
  [Man, 'JP', true, false],
  [Man, 'ID', false, false],
  [Woman, 'JP', false, false],
] as const)('a %s in %s (daily pickup: %s) is told at once: %s', async (gender, country, pickup, isTold) => {
  await show(gender, country, pickup);
  expect(Boolean(button())).toBe(isTold);
  // 1800 seconds read as 30:00. The banner shows them in each row, and the modal adds a second
  // clock where it opens.
  expect(screen.getAllByText('30:00')).toHaveLength(isTold ? 2 : 1);
});

it('promises no free likes once they are over, but keeps its room above rows that are being read', async () => {
  const { store } = testStore([]);
  await render(
    <Provider store={store}>
      <RowsAreRead value>
        <PromoteLikeBanner />
      </RowsAreRead>
    </Provider>,
  );
  const left = (seconds: number) =>
    act(async () => void store.dispatch(unlimitedFreeLikeRequestSucceeded(seconds > 0, seconds)));
  await left(1);
  screen.getByText('00:01');
  await left(0);
  expect(screen.queryByText('00:00')).toBeNull();
  // The text is still drawn but hidden from accessibility, which is why the plain query above
  // misses it and this one finds it.
  screen.getByText('00:00', { includeHiddenElements: true });
});

it('stays away once it was closed', async () => {
  const { begin } = await show(Man, 'JP');
  await fireEvent.press(button()!);
  // Timers are real in this case, so the wait lets the closing run its course before the free time
  // starts again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await begin();
  expect(button()).toBeNull();
});

it('welcomes back who has been a member for more than a week', () => {
  // Seven days in milliseconds. Exactly a week is not yet enough, one millisecond more is, and an
  // empty join date never counts.
  const week = 604_800_000;
  const joined = new Date(0).toISOString();
  expect([isComeback(joined, week), isComeback(joined, week + 1), isComeback('', week)]).toEqual([
    false,
    true,
    false,
  ]);
});
