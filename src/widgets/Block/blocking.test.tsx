/*
 * Drives the block menu together with the block and favorite outcomes, on a test store that runs
 * both sagas and gets made-up replies. A press starts a request, its reply waits until `answer`
 * lets it go, and `turnTo` shows another member in the same tree, so a test can put the turning
 * between request and reply. That order is what matters here: a result belongs on the screen of
 * the member it was about, and not on the one opened since.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { completionSelector } from '@/features/favorite/selectors';
import { operateFavoriteRequested, Operator as Favorite } from '@/features/favorite/actions';
import { FavoriteSaga } from '@/features/favorite/saga';
import { BlockSaga } from '@/features/block/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchProfileSucceeded } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { testStore } from '@/store/testStore';
import { FavoriteOutcome } from '@/widgets/Favorites/FavoriteOutcome';

import { BlockOutcome } from './BlockOutcome';
import { useBlockMenu } from './useBlockMenu';

// babel-jest lifts these calls above the imports, so the widgets load with the mocks already in
// place.
jest.mock('@/components/Toast/Toast', () => jest.requireActual('@/testing/lastingToast'));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true, canGoBack: () => false }),
}));

const [ren, mio] = [8, 9];
const done = { body: { result: true, message: '' } };

function Page({ userId }: { userId: number }) {
  const [entry] = useBlockMenu(userId);
  return (
    <>
      <Text onPress={entry?.onPress}>Menu</Text>
      <BlockOutcome userId={userId} />
      <FavoriteOutcome userId={userId} />
    </>
  );
}

/** Ren's screen; whom he has blocked before is said by `isBlock`. Answers wait until they are let go. */
async function open({ isBlock = false } = {}) {
  // Holds the release of the latest request only: a second one made before `answer` would
  // overwrite it, and the first would wait for good.
  let letGo = () => {};
  const late = <T,>(reply: T) => new Promise<T>((resolve) => (letGo = () => resolve(reply)));
  const service = testStore([BlockSaga, FavoriteSaga], {
    'GET /v1/others/get_block_categories': () => late({ body: { contents: [{ id: 2, name: 'Rude' }] } }),
    'POST /v1/users/outcomming/blocks': () => late(done),
    'POST /v1/users/outcomming/blocks/delete': () => late(done),
    'POST /v1/users/outcomming/favorites/delete': () => late(done),
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  // Both profiles must be there, for without `isBlock` and without an error the menu has no entry
  // to press.
  for (const userId of [ren, mio]) {
    service.store.dispatch(fetchProfileSucceeded({ userId, isBlock, isFavorite: false } as Profile));
  }
  const page = (userId: number) => (
    <Provider store={service.store}>
      <Page userId={userId} />
    </Provider>
  );
  const { rerender } = await render(page(ren));
  return {
    ...service,
    // Only the prop changes, so the hook stays mounted and its cleanup runs for the member who was
    // left.
    turnTo: (userId: number) => rerender(page(userId)),
    answer: () => act(async () => (letGo(), service.settle())),
  };
}

const isBusy = () => screen.queryByTestId('DarkIndicator') !== null;

beforeEach(() => jest.mocked(showActionSheet).mockClear());

it('asks for a reason, and shows that the block is under way until it is done', async () => {
  const { answer, callsTo } = await open();
  await fireEvent.press(screen.getByText('Menu'));
  expect(isBusy()).toBe(true);
  await answer();
  expect(isBusy()).toBe(false);
  // The sheet's second argument is its `answer` callback; index 0 picks Rude, so a block of user 8
  // is requested with the reason's id 2.
  await act(() => jest.mocked(showActionSheet).mock.lastCall?.[1](0));
  expect(isBusy()).toBe(true);
  await answer();
  expect(callsTo('POST /v1/users/outcomming/blocks')[0]?.body).toMatchObject({ target_user_id: '8' });
  expect(screen.getByText(/Blocked/)).toBeOnTheScreen();
});

it('asks nobody for a reason who has turned to somebody else', async () => {
  const { turnTo, answer } = await open();
  await fireEvent.press(screen.getByText('Menu'));
  await turnTo(mio);
  await answer();
  expect(showActionSheet).not.toHaveBeenCalled();
  // Turning back would bring up the sheet if the reasons for user 8 had been kept.
  await turnTo(ren);
  expect(showActionSheet).not.toHaveBeenCalled();
});

it('tells the outcome on the screen of whom it was about', async () => {
  const { store, turnTo, answer } = await open({ isBlock: true });
  await fireEvent.press(screen.getByText('Menu'));
  await turnTo(mio);
  expect(isBusy()).toBe(false);
  await answer();
  // Matches both Blocked and Unblocked, whatever the capital.
  expect(screen.queryByText(/locked/)).toBeNull();

  await turnTo(ren);
  await act(() => void store.dispatch(operateFavoriteRequested(Favorite.Remove, ren)));
  await turnTo(mio);
  await answer();
  // The store does hold the outcome for user 8, so the empty screen isn't owed to a missing
  // answer.
  expect(completionSelector(store.getState())).toMatchObject({ targetUserId: ren });
  expect(screen.queryByText(/favorite/i)).toBeNull();
});
