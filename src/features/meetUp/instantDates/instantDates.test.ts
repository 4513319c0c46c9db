/*
 * Drives the instant date sagas through a test store with canned replies, and checks what the
 * state, the alerts and the recorded requests hold afterwards. Each case logs a man in, dispatches
 * requests and awaits `settle` before it reads through the selectors. Some replies change midway,
 * so that the service can answer one fetch differently from the next.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { wireInstantDate } from '@/testing/instantDates';

import { refreshMeetUpList, resetMeetUpList } from '../list/actions';

import {
  endInstantDateRequested,
  fetchInstantDateBaseInfoRequested,
  fetchInstantDateMeRequested,
  postInstantDateRequested,
  setInstantDatePrefectureId,
} from './actions';
import { InstantDatesSaga } from './saga';
import {
  endInstantDateSucceededSelector,
  instantDateBaseInfoSelector,
  instantDateMeSelector,
  instantDatePrefectureIdSelector,
  postInstantDateSucceededSelector,
} from './selectors';

// Jest hoists this above the imports, so the sagas get the mock too. The cases read its calls and
// need it to start each time without any.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const me = (offer: object | null) => ({
  body: { result: true, instant_date: offer, never_used: false, payment_limit_at: null },
});

function man(replies: Replies) {
  const service = testStore([InstantDatesSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return service;
}

const done = { body: { result: true, message: null } };
const refusal = { body: { result: false, message: 'Not now', error_code: 7 } };
/**
 * Neither a yes nor a no: the change may have worked or not, so the saga has to look for itself.
 */
const lost = { status: 502, body: '<html>' };
const draft = {
  dateAreaId: 1301,
  datePlanId: 1,
  dateBudgetId: 2,
  manCount: 1,
  womanCount: 3,
  hideMatched: true,
  isIndonesia: false,
};

it('posts an offer with all that was chosen', async () => {
  const { store, settle, callsTo } = man({ 'POST /v2/instant_dates': done });
  store.dispatch(postInstantDateRequested(draft));
  await settle();
  // `notice_setting_prefecture` isn't in the draft: it is added on the way, as the token is.
  expect(callsTo('POST /v2/instant_dates')[0]?.body).toEqual({
    auth_token: 'T',
    date_area_id: 1301,
    date_plan_id: 1,
    date_budget_id: 2,
    hide_matched: true,
    notice_setting_prefecture: true,
    man_count: 1,
    woman_count: 3,
    is_indonesia: false,
  });
});

/**
 * Counts as the draft's offer: another id than the former 4, and area 1301 and budget 2 as sent.
 * The plan is left to `wireInstantDate`, so that must give id 1.
 */
const asSent = {
  ...wireInstantDate(5),
  date_area: { id: 1301, name: '渋谷' },
  date_budget: { id: 2, name: '〜5,000円' },
};
// Columns: the reply to the post, the offer held afterwards, whether it counts as posted, and the
// alert's text, where undefined stands for no alert.
it.each<[string, Replies[string], object | null, boolean, unknown]>([
  ['a yes without words', done, asSent, true, undefined],
  ['a no with a status of success', refusal, null, false, 'Not now'],
  ['a no to the second try, since the first has worked', refusal, asSent, true, undefined],
  ['a no, since he has offered another one elsewhere', refusal, wireInstantDate(5), false, 'Not now'],
  ['no answer, though it runs', lost, asSent, true, undefined],
  ['no answer, and the former one runs still', lost, wireInstantDate(4), false, expect.anything()],
])('an offer posted ends with %s', async (_, reply, held, isPosted, told) => {
  // Read anew by each fetch. The first one puts offer 4 into the state as the former one; `held`
  // takes its place before the post.
  let offer: object | null = wireInstantDate(4);
  const { store, settle, callsTo } = man({
    'POST /v2/instant_dates': reply,
    'GET /v1/instant_dates/me': () => me(offer),
  });
  store.dispatch(fetchInstantDateMeRequested());
  await settle();
  offer = held;
  store.dispatch(postInstantDateRequested(draft));
  store.dispatch(postInstantDateRequested(draft));
  await settle();
  expect(callsTo('POST /v2/instant_dates')).toHaveLength(1);
  expect(postInstantDateSucceededSelector(store.getState())).toBe(isPosted);
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toEqual(told);
  // The board shows what the service holds, whatever has been told.
  expect(instantDateMeSelector(store.getState())?.instantDate?.id).toBe((held as { id?: number } | null)?.id);
});

it('knows of no offer, nor of none, while the one just posted couldn’t be fetched', async () => {
  const replies: Replies = { 'POST /v2/instant_dates': done, 'GET /v1/instant_dates/me': me(null) };
  const { store, settle } = man(replies);
  store.dispatch(fetchInstantDateMeRequested());
  await settle();
  // The fetch that follows the post now has no reply. The post has cleared what was known, so the
  // earlier "no offer" must not come back.
  delete replies['GET /v1/instant_dates/me'];
  store.dispatch(postInstantDateRequested(draft));
  await settle();
  expect(instantDateMeSelector(store.getState())).toBeUndefined();
});

// An end is proven once offer 4 no longer runs, whatever the reply was; only the refused one that
// runs on brings an alert.
it.each<[string, Replies[string], object | null, boolean]>([
  ['a yes', done, null, true],
  ['a no while it runs on', refusal, wireInstantDate(4), false],
  ['a no since it has run out', refusal, null, true],
  ['no answer, though it is gone', lost, null, true],
])('the end of an offer comes with %s', async (_, reply, held, isEnded) => {
  const { store, settle } = man({
    'POST /v1/instant_dates/4/end': reply,
    'GET /v1/instant_dates/me': me(held),
  });
  store.dispatch(endInstantDateRequested(4));
  await settle();
  expect(endInstantDateSucceededSelector(store.getState())).toBe(isEnded);
  expect(jest.mocked(showAlert)).toHaveBeenCalledTimes(isEnded ? 0 : 1);
});

it('counts women where he has picked a place, and shows no number of another one', async () => {
  const counts: Record<string, number> = { 27: 12, none: 99 };
  const { store, settle, callsTo } = man({
    'GET /v2/instant_dates/base_info': ({ query }) => ({
      body: { result: true, enabled: true, count: counts[query.prefecture_id ?? 'none'] },
    }),
  });
  const info = () => instantDateBaseInfoSelector(store.getState());
  store.dispatch(fetchInstantDateBaseInfoRequested());
  await settle();
  expect(info()).toEqual({ enabled: true, count: 99 });
  // The count 99 was asked for without a prefecture, so it goes at once, before 12 arrives for 27.
  store.dispatch(setInstantDatePrefectureId(27));
  expect(info()).toEqual({ enabled: true });
  await settle();
  expect(info()).toEqual({ enabled: true, count: 12 });

  // Neither action on the list touches the prefecture or fetches the count: the third request
  // comes from the dispatch below them and falls back to 27.
  store.dispatch(refreshMeetUpList());
  store.dispatch(resetMeetUpList());
  store.dispatch(fetchInstantDateBaseInfoRequested());
  await settle();
  expect(callsTo('GET /v2/instant_dates/base_info').map(({ query }) => query.prefecture_id)).toEqual([
    undefined,
    '27',
    '27',
  ]);
  expect([instantDatePrefectureIdSelector(store.getState()), info()?.count]).toEqual([27, 12]);
});
