/*
 * Covers two cases in which the card deck and the rest of the client are out of step. One closes
 * the screen twice before any cards have come, with the real saga answering the interrupt request.
 * The other changes a profile in the store after the deck is shown and counts the requests for new
 * cards. The second store has no sagas, so the test itself delivers each set of cards.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ActionType, fetchDailyPickupUsersSuccessed } from '@/features/dailyPickup/actions';
import type { UnparsedDailyPickupUsers } from '@/features/dailyPickup/records';
import { dailyPickupSaga } from '@/features/dailyPickup/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchProfileSucceeded, updateProfile } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { DailyPickup } from './DailyPickup';

// Keeps the rest of the library real and replaces just the hooks that would need a navigator
// around the screen.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn(), navigateTo: jest.fn() }));

/**
 * Gives only the route parameter needed here; the cast stands for the remaining navigation props.
 */
const deck = { route: { params: { refresh: false } } } as Parameters<typeof DailyPickup>[0];

it('can be closed again by who opened a card’s profile before the first answer was there', async () => {
  const { store, settle } = testStore([dailyPickupSaga], {
    'POST /v1/users/daily_pickup/interrupt': { body: { result: true } },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  await render(
    <Provider store={store}>
      <DailyPickup {...deck} />
    </Provider>,
  );
  // The second round is the point: closing must still work after a first attempt that led nowhere.
  for (const times of [1, 2]) {
    // No hurried tap: she comes back from the profile in between.
    jest.spyOn(performance, 'now').mockReturnValue(times * 1000);
    // The mocked clock reads 1000 and then 2000, so the two presses lie a full second apart.
    await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await act(settle);
    // Leads nowhere while another screen is in front.
    expect(goBackFrom).toHaveBeenCalledTimes(times);
  }
  // Gives performance.now back its real clock for the tests that follow.
  jest.restoreAllMocks();
});

it('deals again, once, when a like from a card’s profile arrives only after the way back', async () => {
  const { store, actionTypes } = testStore([]);
  // The profile is known as not liked before the cards arrive, so the later update is a real
  // change from false to true.
  store.dispatch(fetchProfileSucceeded({ userId: 8, hasOutgoingLike: false } as Profile));
  await render(
    <Provider store={store}>
      <DailyPickup {...deck} />
    </Provider>,
  );
  const cards = [8, 9].map((id) => ({ user_id: id, name: `${id}` }) as UnparsedDailyPickupUsers);
  // The void keeps act from being handed the dispatched action as a result.
  const arrive = () => act(() => void store.dispatch(fetchDailyPickupUsersSuccessed(cards, 10)));
  await arrive();
  const deals = () =>
    actionTypes().filter((type) => type === ActionType.FetchDailyPickupUsersRequested).length;
  // Rendering may already have asked for cards, so the test compares with this count and not with
  // zero.
  const before = deals();
  await act(() => void store.dispatch(updateProfile(8, { hasOutgoingLike: true })));
  expect(deals()).toBe(before + 1);
  // The service may still know nothing of it.
  await arrive();
  // The same cards come again, with the liked member 8 still among them. Asking anew on each such
  // arrival would go on for as long as the service lags behind.
  expect(deals()).toBe(before + 1);
});
