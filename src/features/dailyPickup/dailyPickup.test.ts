import { freeLikeFailed, freeLikeRequested, freeLikeSucceeded } from '@/features/freeLike/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { overloaded } from '@/testing/lostAnswer';

import {
  fetchDailyLikeRecommendUsersRequested,
  fetchDailyPickupUsersRequested,
  postInterruptDailyPickupRequested,
  postReopenDailyPickupRequested,
  postSkipDailyPickupRequested,
} from './actions';
import { dailyPickupSaga } from './saga';
import { dilyLikeRecommendUserProfilesSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

beforeEach(() => jest.mocked(showAlert).mockClear());

const deckRoute = 'POST /v2/users/daily_pickup/daily_pickup_users';
const card = (user_id: number, changes: object = {}) => ({
  profile: {
    user_id,
    name: `Member ${user_id}`,
    sex_enum: 'female',
    age: 30,
    prof_address: 'Tokyo',
    height: null,
    prof_job: null,
    online: true,
    ...changes,
  },
});
const deck = (...profiles: object[]) => ({
  body: { profiles, pickup_user_max: 10, liked_count: 1, skipped_count: 2, show_open_next_phase_alert: true },
});

function start(replies: Replies) {
  const test = testStore([dailyPickupSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...test, slice: () => test.store.getState().dailyPickup };
}

it('keeps the cards that can be read, and where the deck stands', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, settle, slice, callsTo } = start({ [deckRoute]: deck(card(1), card(2, { name: null })) });
  store.dispatch(fetchDailyPickupUsersRequested());
  await settle();
  expect(slice()).toMatchObject({
    pickupUserMax: 10,
    likedCount: 1,
    skippedCount: 2,
    fetchRequesting: false,
  });
  expect(slice().userProfiles?.map(({ user_id }) => user_id)).toEqual([1]);
  expect(callsTo(deckRoute)[0]?.query).not.toHaveProperty('with_open_next_phase');
  complaints.mockRestore();
});

it.each([
  ['lost', { status: 504, body: '' }],
  ['that of an overloaded service', overloaded],
  ['cut in the middle', { status: 200, body: '{"profiles": [' }],
  ['a refusal of the second try', { status: 422, body: { result: false, message: 'No', error_code: 8 } }],
])('looks at the deck when the answer to a paid phase was %s, and never pays twice', async (_, broken) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  let isLost = true;
  const { store, settle, slice, callsTo, actionTypes } = start({
    [deckRoute]: () => {
      const reply = isLost ? broken : deck(card(11));
      isLost = false;
      return reply;
    },
  });
  store.dispatch(fetchDailyPickupUsersRequested(true));
  await settle();
  expect(callsTo(deckRoute).map(({ query }) => query.with_open_next_phase)).toEqual(['1', undefined]);
  expect(slice().userProfiles).toHaveLength(1);
  expect(actionTypes()).toContain('SetIsNeedCheckLackOfPoints');
  complaints.mockRestore();
  expect(showAlert).not.toHaveBeenCalled();
});

it('waits for the phase that is being paid for, though the deck was closed and opened again', async () => {
  let arrive = () => {};
  const paid = new Promise<void>((resolve) => (arrive = resolve));
  const { store, settle, slice, callsTo } = start({
    [deckRoute]: ({ query }) =>
      query.with_open_next_phase ? paid.then(() => deck(card(11))) : deck(card(1)),
    'POST /v1/users/daily_pickup/interrupt': { body: { result: true, message: '' } },
    'POST /v1/users/daily_pickup/reopen': { body: { result: true, message: '' } },
  });
  for (const step of [
    fetchDailyPickupUsersRequested(true),
    postInterruptDailyPickupRequested(),
    postReopenDailyPickupRequested(),
    fetchDailyPickupUsersRequested(),
    fetchDailyPickupUsersRequested(true),
    postReopenDailyPickupRequested(),
  ]) {
    store.dispatch(step);
    await settle();
    expect(slice()).toMatchObject({ fetchRequesting: true, userProfiles: undefined });
  }
  arrive();
  await settle();
  expect(callsTo(deckRoute)).toHaveLength(1);
  expect(slice().userProfiles?.map(({ user_id }) => user_id)).toEqual([11]);
});

it.each([
  ['tells the deck when points are missing', 8, 1],
  ['keeps the deck open after another refusal', 3, 0],
])('%s', async (_, error_code, told) => {
  const onLackPoint = jest.fn();
  const refusal = { status: 400, body: { result: false, message: 'No', error_code } };
  const { store, settle, slice } = start({ [deckRoute]: refusal });
  store.dispatch(fetchDailyPickupUsersRequested(true, onLackPoint));
  await settle();
  expect(onLackPoint).toHaveBeenCalledTimes(told);
  expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, 'No']]);
  expect(slice()).toMatchObject({ fetchRequesting: false, userProfiles: undefined });
});

it('deals again when a card left the deck in vain, and for no other like', async () => {
  const { store, settle, callsTo } = start({ [deckRoute]: deck(card(1), card(2)) });
  store.dispatch(fetchDailyPickupUsersRequested());
  await settle();
  store.dispatch(freeLikeFailed(undefined, [99]));
  await settle();
  expect(callsTo(deckRoute)).toHaveLength(1);
  store.dispatch(freeLikeFailed(undefined, [2]));
  await settle();
  expect(callsTo(deckRoute)).toHaveLength(2);
  const rated = jest.fn();
  store.dispatch(postSkipDailyPickupRequested(1, rated));
  await settle();
  expect(rated).not.toHaveBeenCalled();
  expect(callsTo(deckRoute)).toHaveLength(3);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it.each([
  ['go', postInterruptDailyPickupRequested, '/v1/users/daily_pickup/interrupt'],
  ['come', postReopenDailyPickupRequested, '/v1/users/daily_pickup/reopen'],
])('lets a member %s whatever the service says, and soon when it says nothing', async (_, request, path) => {
  const refused = start({});
  const goOn = jest.fn();
  refused.store.dispatch(request(goOn));
  await refused.settle();
  expect(goOn).toHaveBeenCalledTimes(1);

  jest.useFakeTimers();
  const { store, slice, callsTo } = start({ [`POST ${path}`]: () => new Promise(() => {}) });
  store.dispatch(request(goOn));
  await jest.advanceTimersByTimeAsync(1900);
  expect(goOn).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(200);
  expect(goOn).toHaveBeenCalledTimes(2);
  expect(slice()).toMatchObject({ interruptRequesting: false, reopenRequesting: false });
  expect(callsTo(`POST ${path}`)).toHaveLength(1);
  jest.useRealTimers();
});

it('offers no longer to like all of yesterday’s list where today’s can’t be had', async () => {
  const route = 'GET /v1/users/daily_like_recommend';
  const replies: Replies = { [route]: { body: { profiles: [card(1)] } } };
  const { store, settle } = start(replies);
  const shown = async () => {
    store.dispatch(fetchDailyLikeRecommendUsersRequested());
    await settle();
    return dilyLikeRecommendUserProfilesSelector(store.getState()).length;
  };
  expect(await shown()).toBe(1);
  delete replies[route];
  expect(await shown()).toBe(0);
});

it('tells of the likes to all of the day’s list, not of other free likes', () => {
  const { store, slice } = start({});
  store.dispatch(freeLikeRequested([5], 'daily_pickup'));
  store.dispatch(freeLikeSucceeded([5]));
  expect(slice().likeRecommend.likeCompletion).toBe(false);
  store.dispatch(freeLikeRequested([1, 2], 'daily_like_recommend'));
  store.dispatch(freeLikeSucceeded([5]));
  expect(slice().likeRecommend.likeCompletion).toBe(false);
  store.dispatch(freeLikeSucceeded([1, 2]));
  expect(slice().likeRecommend.likeCompletion).toBe(true);
});
