import { call } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { MyPageSaga } from '@/features/mainUserProfile/saga';
import { networkOffline, networkOnline } from '@/features/netInfo/actions';
import { showAlert } from '@/platform/alert/alert';
import { overloaded } from '@/testing/lostAnswer';
import { testStore, type Replies } from '@/store/testStore';

import { makeSure } from './makeSure';
import { ErrorInterceptorSaga } from './saga';
import { tellFailure } from './tellFailure';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const refusal = { status: 422, body: { result: false, message: 'Already done', error_code: 3 } };
const unreadable = { status: 502, body: '<html>' };
const yes = { body: { result: true, message: '' } };

interface Case {
  reply?: Replies[string];
  /** What the service holds; without it, looking fails. */
  held?: boolean;
  isOnce?: boolean;
  isOffline?: boolean;
  /** The client hears of the line after the press, and before the answer. */
  isBackSoon?: boolean;
  looksNowhere?: boolean;
}

/** Gives what the change came to: its value, or what the member reads. */
async function outcomeOf({ reply, held, isOnce, isOffline, isBackSoon, looksNowhere }: Case) {
  const ends: unknown[] = [];
  const { store, run, callsTo, settle } = testStore([ErrorInterceptorSaga, MyPageSaga], {
    'GET /v1/users/me/profile': unreadable,
    ...(reply && { 'POST /v1/change': reply }),
    ...(held !== undefined && { 'GET /v1/state': { body: { held } } }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  if (isOffline) store.dispatch(networkOffline());
  run(function* () {
    try {
      const value = yield* makeSure(
        function* () {
          requireSuccess(yield* call(memberRequest, { path: '/v1/change', json: {}, quiet: true }));
          return 'done';
        },
        looksNowhere
          ? undefined
          : function* () {
              const { data } = yield* call(memberRequest, { path: '/v1/state', quiet: true });
              return (data as { held: boolean }).held ? 'found' : undefined;
            },
        { costs: true, isOnce, where: 'THE PLACE' },
      );
      ends.push(value);
    } catch (error) {
      tellFailure(error);
    }
  });
  if (isBackSoon) store.dispatch(networkOnline());
  await settle();
  expect(callsTo('POST /v1/change')).toHaveLength(1);
  expect(callsTo('GET /v1/users/me/profile')).toHaveLength(1);
  // The balance can't be had either: that is no trouble of its own.
  ends.push(...jest.mocked(showAlert).mock.calls.map(([, text]) => text));
  expect(ends).toHaveLength(1);
  return { end: ends[0], looked: callsTo('GET /v1/state').length };
}

const unsure = expect.stringContaining('THE PLACE');
const offline = expect.stringContaining('connection');

it.each<[string, Case, unknown, number]>([
  ['an answer', { reply: yes }, 'done', 0],
  ['a lost answer to what was done', { reply: unreadable, held: true }, 'found', 1],
  ['a lost answer to what was not done', { held: false }, offline, 1],
  ['a lost answer, and none to the question either', { reply: unreadable }, unsure, 1],
  ['a lost answer where nothing can prove it', { reply: unreadable, looksNowhere: true }, unsure, 0],
  ['a refusal', { reply: refusal, held: true }, 'Already done', 0],
  ['a refusal of what was done before', { reply: refusal, held: true, isOnce: true }, 'found', 1],
  ['a refusal of what was never done', { reply: refusal, held: false, isOnce: true }, 'Already done', 1],
  ['a refusal, and no answer to the question', { reply: refusal, isOnce: true }, 'Already done', 1],
  ['the words of an overloaded service', { reply: overloaded, held: true }, 'found', 1],
  [
    'a reason of an overloaded service that nobody knows',
    { reply: { status: 500, body: { result: false, message: 'Busy', error_code: 42 } }, held: true },
    'found',
    1,
  ],
  ['no connection when it was pressed', { held: true, isOffline: true }, offline, 0],
  [
    'a lost answer just after the line came back',
    { held: true, isOffline: true, isBackSoon: true },
    'found',
    1,
  ],
  [
    'an unreadable answer, though no line was known',
    { reply: unreadable, held: true, isOffline: true },
    'found',
    1,
  ],
])('after %s', async (_, given, end, looked) => {
  expect(await outcomeOf(given)).toEqual({ end, looked });
});
