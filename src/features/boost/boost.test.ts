/*
 * Drives BoostSaga through a test store with scripted answers, to show that repeated presses cause
 * one status request and one purchase. Each test logs in, dispatches the same action twice, lets
 * 200 ms of fake time pass and then looks at the calls and the state. The purchase is followed up
 * to the button of its alert.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import { boostRequested, changeBoostModalVisible, checkBoostStatusRequested } from './actions';
import { BoostSaga } from './saga';
import { boostingSelector, impressionBoostStatusSelector, showSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const route = 'GET /v2/users/boosts/status';
const purchase = 'POST /v2/users/boosts';
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const boost = {
  start_at: '2026-05-01T10:00:00Z',
  end_at: '2026-05-01T10:30:00Z',
  relation_count: 4,
};

// Of two boosts the first one counts: likeCount is 4, not 9.
it.each([
  ['a running boost', [boost, { ...boost, relation_count: 9 }], 4],
  ['no boost', [], undefined],
])('knows of %s after one request, however often it is asked', async (_, boosts, likeCount) => {
  const { store, calls } = testStore([BoostSaga], {
    [route]: { body: { user_impression_boosts: boosts } },
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  store.dispatch(checkBoostStatusRequested());
  store.dispatch(checkBoostStatusRequested());
  await jest.advanceTimersByTimeAsync(200);
  expect(calls).toHaveLength(1);
  expect(impressionBoostStatusSelector(store.getState())?.likeCount).toBe(likeCount);
});

it.each([
  ['normal', {}, 'open'],
  ['hyper', { super_boost_type: 'hyper' }, 'closed meanwhile'],
] as const)('buys a %s boost once, however often it is pressed', async (kind, query, dialog) => {
  const { store, calls } = testStore([BoostSaga], {
    [route]: { body: { user_impression_boosts: [boost] } },
    [purchase]: { body: { result: true, message: 'Started' } },
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  if (dialog === 'open') store.dispatch(changeBoostModalVisible());
  store.dispatch(boostRequested(kind));
  store.dispatch(boostRequested(kind));
  // Looked at before any time passes: boosting starts with the press, not with the answer.
  expect(boostingSelector(store.getState())).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  // The status is asked for as well, so the purchases have to be picked out.
  const bought = calls.filter((call) => call.route === purchase);
  expect(bought.map((call) => call.query)).toEqual([{ auth_token: 'T', ...query }]);
  expect(impressionBoostStatusSelector(store.getState())).toBeDefined();

  const [title, , [button] = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('Started');
  // The alert is mocked, so its button has to be pressed by hand.
  button?.onPress?.();
  // In the second case the dialog was never opened, so the button has to close it outright; a mere
  // toggle would open it.
  expect(showSelector(store.getState())).toBe(false);
  expect(store.getState().billing).toMatchObject({
    isNeedCheckLackOfPoints: true,
    lackOfPointsModalType: 'boost',
  });
});
