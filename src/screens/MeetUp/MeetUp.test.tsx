/*
 * Runs the meet-up board with its two sagas against faked replies and checks what it asks for,
 * when it does so and what it shows. `open` wires the replies, signs in a member aged 30, renders
 * and waits for the requests to settle; the tests then change the focus, press, dispatch or move
 * the time. The screen reads the shared `now` through `clock`, so a test can change the day
 * without waiting for it. Requests are compared as sorted routes, so their order doesn't count but
 * their number does.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { boardRequests } from '@/features/meetUp/boardRequests';
import { fetchInstantDateBaseInfoFailed } from '@/features/meetUp/instantDates/actions';
import { meetUpListRequested, resetMeetUpList } from '@/features/meetUp/list/actions';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { deleteMeetUpRequested } from '@/features/meetUpPost/actions';
import { MeetUpPostSaga } from '@/features/meetUpPost/saga';
import { selectProfiles } from '@/features/profileDetail/lists';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { wireInstantDate } from '@/testing/instantDates';
import { wirePost } from '@/testing/wirePost';

import { MeetUp } from './MeetUp';

// Clears the recorded calls but keeps what the mocks return. A focus set by `mockReturnValue`
// stays too, so a test that takes it away has to give it back for the next one.
beforeEach(() => jest.clearAllMocks());
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));
jest.mock('@/platform/ads/ads', () => ({ ads: { isAvailable: false } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
// Answers any setting's name with the same string, so no list of settings is needed here.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
// Keeps the real module but for two hooks, since no navigator surrounds the screen here. `focus`
// changes what `useIsFocused` returns.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
  useScrollToTop: jest.fn(),
}));

/**
 * Method, space and path: replies are keyed by this form, and calls are recorded in it.
 */
const list = 'GET /v3/users/bulletin_boards/';
const readOwn = 'GET /v4/users/bulletin_boards/edit';
const baseInfo = 'GET /v2/instant_dates/base_info';
const ownOffer = 'GET /v1/instant_dates/me';

const page = (...posts: object[]) => ({ body: { result: true, response: posts, disp_count: 20 } });
let now = dayjs('2026-12-31T12:00:00');
/**
 * Looks up `now` at the time of the call, so a reassigned `now` reaches a screen that was handed
 * this function earlier.
 */
const clock = () => now;
afterEach(() => (now = dayjs('2026-12-31T12:00:00')));

/**
 * The spread at the end lets a test replace a default reply. `ownOffer` has no default, so its
 * request stays without an answer unless a test gives one. The second post excludes age 30, which
 * is the member's.
 */
async function open(replies: Replies = {}, isPressed = false) {
  const service = testStore([MeetUpSaga, MeetUpPostSaga], {
    [list]: page(wirePost(), wirePost({ id: 2, body: 'Not for you' }, { user_id: 11, blacklist_ages: [30] })),
    [readOwn]: { body: { result: true, response: null } },
    [baseInfo]: { body: { result: true, enabled: true, count: 3 } },
    ...replies,
  });
  const { dispatch } = service.store;
  dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  dispatch(fetchMyProfileSuccess({ userId: 7, age: 30, gender: 'male' } as MyProfile));
  // Does what a press on the tab does: the requests are under way before the board is mounted, and
  // it must not repeat them.
  if (isPressed) boardRequests().forEach(dispatch);
  const view = () => (
    <Provider store={service.store}>
      <MeetUp todayMoment={clock} />
    </Provider>
  );
  const { rerender } = await render(view());
  const settle = () => act(() => service.settle());
  await settle();
  // The mock's new answer counts from the next draw on. `view()` makes a new element, so that
  // React does draw again.
  const focus = async (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    await rerender(view());
    await settle();
  };
  // Leaves out the profile master requests and keeps duplicates, so that a request made twice
  // shows up in the comparison.
  const asked = () =>
    service.calls
      .map(({ route }) => route)
      .filter((route) => !route.includes('/profile_masters/'))
      .sort();
  return { ...service, settle, focus, asked };
}

const everything = [ownOffer, baseInfo, list, readOwn].sort();

it('finds by itself what the tab’s press hasn’t asked for, and asks for nothing twice', async () => {
  const { asked, focus, store } = await open();
  expect(asked()).toEqual(everything);
  // Only the one request without an answer is made again.
  await focus(false);
  await focus(true);
  expect(asked()).toEqual([...everything, ownOffer].sort());
  // The number of women is missing on its own, too.
  await act(async () => void store.dispatch(fetchInstantDateBaseInfoFailed()));
  await focus(false);
  await focus(true);
  // Seven in all: four from the first load, `ownOffer` again on both returns because it has no
  // answer, and `baseInfo` once after its failure was dispatched.
  expect(asked()).toEqual([...everything, ownOffer, ownOffer, baseInfo].sort());
  expect((await open({}, true)).asked()).toEqual(everything);
});

it('asks again how he stands once his offer has run out', async () => {
  const runs = { ...wireInstantDate(1), end_at: now.add(1, 'minute').toISOString() };
  const { callsTo, focus } = await open({
    [ownOffer]: { body: { instant_date: runs, never_used: false, payment_limit_at: null } },
  });
  // In the first round it is 12:00 and the offer ends at 12:01, so the call from mounting is
  // enough. The time then goes to 12:02, and coming back in the second round makes the second
  // call.
  for (const calls of [1, 2]) {
    await focus(false);
    await focus(true);
    expect(callsTo(ownOffer)).toHaveLength(calls);
    now = now.add(2, 'minutes');
  }
});

it('tries everything again when the board couldn’t be loaded', async () => {
  const { asked, settle } = await open({ [list]: { status: 500, body: '' } });
  await fireEvent.press(screen.getByText('Try again'));
  await settle();
  // Eight routes: trying again repeats the whole set of four, not just the list that failed.
  expect(asked()).toEqual([...everything, ...everything].sort());
});

it('shows the posts though the instant dates couldn’t be loaded, and leads to their posters', async () => {
  const { store } = await open({ [ownOffer]: { status: 500, body: '' } });
  expect(screen.getByText('Today 12/31 Evening')).toBeTruthy();
  expect(screen.getByText('Tokyo,Kanagawa')).toBeTruthy();
  expect(screen.queryByText('Not for you')).toBeNull();
  await fireEvent.press(screen.getByTestId('FirstProfilePicture'));
  expect(navigateTo).toHaveBeenLastCalledWith(
    'ProfileDetail',
    expect.objectContaining({
      userId: 10,
      transitionSource: 'MeetUp',
      searchResultsReducerKey: 'meetUpList',
    }),
  );
  // The list named by that key holds poster 10 alone; 11, hidden by age on the board, is left out
  // of it too.
  expect(selectProfiles(store.getState(), 'meetUpList').map(({ userId }) => userId)).toEqual([10]);
});

it('goes to the top for the results of another search only', async () => {
  const { store, settle } = await open();
  const { scrollToOffset } = jest.requireMock<{ scrollToOffset: jest.Mock }>('@/components/List/List');
  // Forgets the scrolling done while the board was first loading, which would otherwise spoil the
  // next check.
  scrollToOffset.mockClear();
  const search = async (...actions: UnknownAction[]) => {
    await act(async () => actions.forEach(store.dispatch));
    await settle();
  };
  await search(meetUpListRequested({ reset: true }));
  expect(scrollToOffset).not.toHaveBeenCalled();
  // Clearing the list first is what makes this another search: the screen scrolls when
  // `hasFetched` falls back to false, which a mere refresh doesn't cause.
  await search(resetMeetUpList(), meetUpListRequested());
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: false });
});

it('says how the own post stands, and offers a new one only once there is none', async () => {
  let response: object | null = wirePost({ id: 5, approvable_status: 'rejected' });
  const { store, settle } = await open({
    // A function, so that `response` is read at each call: once the deletion has set it to null,
    // the next reading finds no post.
    [readOwn]: () => ({ body: { result: true, response } }),
    'POST /v1/users/bulletin_boards/delete': () => {
      response = null;
      return { body: { result: true, message: '' } };
    },
  });
  await fireEvent.press(screen.getByLabelText('Your post: Rejected'));
  await fireEvent.press(screen.getByText('Edit'));
  expect(navigateTo).toHaveBeenLastCalledWith('MeetUpPost');
  expect(screen.queryByText('Meet by Date')).toBeNull();
  // Dispatched directly, since the alert that would ask first is a mock and presses nothing.
  await act(async () => void store.dispatch(deleteMeetUpRequested()));
  await settle();
  await fireEvent.press(screen.getByText('Meet by Date'));
  // One call for Edit and one for the new post; pressing the own post opened its modal without
  // navigating.
  expect(navigateTo).toHaveBeenCalledTimes(2);
});

it('tells how long ago a post was made, also to who leaves the board open', async () => {
  // The functions named here stay real and the fake time also moves on by itself, so that awaited
  // work doesn't get stuck.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], advanceTimers: true });
  await open({ [list]: page(wirePost({ created_at: now.toISOString() })) });
  expect(screen.getByText('a few seconds ago')).toBeTruthy();
  now = now.add(5, 'minutes');
  // One second is enough for the text to look at the clock again; the five minutes come from
  // `now`, not from the timers.
  await act(async () => void jest.advanceTimersByTime(1000));
  expect(screen.getByText('5 minutes ago')).toBeTruthy();
  jest.useRealTimers();
});

it('draws itself anew at midnight, and asks for what the new day has changed', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], advanceTimers: true });
  now = dayjs('2026-12-31T23:59:50');
  const posts = [wirePost(), wirePost({ id: 2, target_date: '2027-01-01' }, { user_id: 11 })];
  const { callsTo, settle } = await open({ [list]: () => page(...posts) });
  expect(screen.getByText('Tomorrow 1/1 Evening')).toBeTruthy();
  // The reply reads `posts` at each call, so the second request gets the new day's post alone.
  posts.shift();
  now = dayjs('2027-01-01T00:00:01');
  // Ten seconds were left until midnight when the board opened, so eleven carry the timers past
  // it, while `now` already stands one second into the new day.
  await act(async () => void jest.advanceTimersByTime(11_000));
  await settle();
  expect(screen.getByText('Today 1/1 Evening')).toBeTruthy();
  expect(screen.queryByText('12/31 Evening')).toBeNull();
  expect(callsTo(list)).toHaveLength(2);
  jest.useRealTimers();
});
