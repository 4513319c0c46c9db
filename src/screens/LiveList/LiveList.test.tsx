/*
 * Tests the live list and the strip of lives above the member lists against a test store. The open
 * helper fills the store before it renders, so a test starts from known lives and then checks what
 * was dispatched, shown or navigated to. Answers from the service are played by dispatching the
 * succeeded and failed actions by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { RowsAreRead } from '@/components/List/steady';
import {
  fetchLiveCastsFailed,
  fetchLiveCastsRequested,
  fetchLiveCastsSucceeded,
} from '@/features/liveList/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { addKnownRoutes } from '@/routes/knownRoutes';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { liveCastOf } from '@/testing/liveCast';
import { ProfileMovieGallery } from '@/widgets/LiveStrip/ProfileMovieGallery';

import { LiveList } from './LiveList';

// Swaps the list for a plain one, so the rows can be found without a real layout.
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
// No navigator is mounted here, so focus is simulated: the screen counts as focused, and a focus
// effect runs like an ordinary effect.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
}));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
// Navigation is recorded and not carried out; the tests read the calls.
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), goBackFrom: jest.fn() }));

addKnownRoutes(['Live']);

/**
 * Has just the fields that matter here, hence the cast. The age of 40 is what the second live's
 * blacklist is matched against.
 */
const man = { userId: 7, age: 40, gender: Gender.Man, ageConfirmedAt: '2026' } as MyProfile;
/**
 * Live 22 excludes viewers aged 40. LiveList still shows both, while the gallery shows this man
 * one.
 */
const lives = [liveCastOf(21), liveCastOf(22, { blacklistAges: [40] })];

async function open(Screen: ComponentType, me: Partial<MyProfile> = {}, casts = lives) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ ...man, ...me }));
  store.dispatch(fetchLiveCastsSucceeded(casts));
  // Marks the end of the preparation, so asked() leaves out the two actions dispatched above.
  const before = actionTypes().length;
  // A function, so that a rerender can change RowsAreRead while the store and the mounted screen
  // stay the same.
  const view = (areRowsRead: boolean) => (
    <Provider store={store}>
      <RowsAreRead value={areRowsRead}>
        <Screen />
      </RowsAreRead>
    </Provider>
  );
  const { rerender } = await render(view(false));
  return {
    store,
    asked: () => actionTypes().slice(before).map(String),
    rowsAreRead: (areRead: boolean) => rerender(view(areRead)),
  };
}
/**
 * Looks at the latest call alone, because the mock also keeps the calls of earlier presses.
 */
const opened = () => jest.mocked(navigateTo).mock.lastCall;
const live = expect.objectContaining({ userId: 21, userName: '#21', city: 'Tokyo', uniqueKey: 'live 21' });

it('lists every live, and asks for the list when it holds none', async () => {
  const { asked, store: held } = await open(LiveList);
  expect(asked()).not.toContain('FetchLiveCastsRequested');
  // As when somebody else goes live.
  await act(async () => held.dispatch(fetchLiveCastsRequested()));
  // A request under way must not empty the list: both lives are still there.
  expect(screen.getAllByText(/Tokyo/)).toHaveLength(2);
  await fireEvent.press(screen.getByLabelText(/^21, Tokyo/));
  expect(opened()).toEqual(['Live', live]);
  // The first screen has to go before the second opens, or the queries would find the rows of
  // both.
  await screen.unmount();
  const { asked: askedAnew, store } = await open(LiveList, {}, []);
  expect(askedAnew()).toContain('FetchLiveCastsRequested');
  const nobody = () => screen.queryByText('Nobody is live right now');
  // Nothing has been answered yet, so an empty store mustn't read as nobody being live.
  expect(nobody()).toBeNull();
  await act(async () => store.dispatch(fetchLiveCastsFailed()));
  await fireEvent.press(screen.getByText('Try again'));
  // The retry is under way, so the claim still has to wait for an answer.
  expect(nobody()).toBeNull();
  await act(async () => store.dispatch(fetchLiveCastsSucceeded([])));
  expect(nobody()).toBeTruthy();
});

it('sends women back, and men without a confirmed age to the check', async () => {
  await open(LiveList, { gender: Gender.Woman });
  expect(goBackFrom).toHaveBeenCalledWith('LiveList');
  await screen.unmount();
  // The photo is visible, but pressing it opens the age prompt; the navigation comes from the
  // button in that prompt.
  await open(LiveList, { ageConfirmedAt: null });
  await fireEvent.press(screen.getByLabelText(/^21, Tokyo/));
  await fireEvent.press(screen.getByText('Start the age check'));
  expect(opened()).toEqual(['AgeCertificationNavigator']);
});

it('shows above the members who doesn’t hide from the viewer', async () => {
  const { asked } = await open(ProfileMovieGallery);
  // Compares the whole list of actions, so a second request or any other action would fail the
  // test.
  expect(asked()).toEqual(['FetchLiveCastsRequested']);
  expect(screen.getAllByText(/Tokyo/)).toHaveLength(1);
  await fireEvent.press(screen.getByText(/Tokyo/));
  expect(opened()).toEqual(['Live', live]);
});

it('neither comes nor goes above members who are being read', async () => {
  const { store, rowsAreRead } = await open(ProfileMovieGallery, {}, []);
  const hear = (casts: typeof lives) => act(async () => store.dispatch(fetchLiveCastsSucceeded(casts)));
  const live = () => screen.queryByText(/Tokyo/);
  const nobody = () => screen.queryByText('Nobody is live right now');
  // Reading begins before the lives arrive, so the strip would push the rows down if it appeared
  // now.
  await rowsAreRead(true);
  await hear(lives);
  expect(live()).toBeNull();
  await rowsAreRead(false);
  expect(live()).toBeTruthy();
  await rowsAreRead(true);
  await hear([]);
  // The strip holds its place while rows are read, with the text for nobody live in it, and goes
  // once the reading ends.
  expect(nobody()).toBeTruthy();
  await rowsAreRead(false);
  expect(nobody()).toBeNull();
});
