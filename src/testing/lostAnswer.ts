/** For changes whose answer is lost on its way. The test that uses this replaces `platform/alert`. */
import type { Saga } from 'redux-saga';
import type { UnknownAction } from 'redux';

import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

export interface Change {
  saga: Saga;
  action: UnknownAction;
  /** The call whose answer is lost. */
  change: string;
  /** Where the service tells what it holds, and what it says before and afterwards. */
  look: string;
  before: object;
  after: object;
  /** What tells the store that it is done. */
  done: string;
  /** What the client knows beforehand. */
  known?: UnknownAction;
  /** Asked a second time for what is paid for. */
  isRepeated?: boolean;
}

export const lost = { status: 504, body: '' as string | object };
/** The service may have done it all the same: its usual words say no more than that it is in trouble. */
export const overloaded = { status: 503, body: { result: false, message: 'Try again later', error_code: 6 } };
export const refused = { status: 422, body: { result: false, message: 'Done before', error_code: 3 } };

/** Makes the change; `held` is what the service then says it holds, if it says anything. */
export async function outcomeOf({ saga, known, action, change, look }: Change, held?: object, answer = lost) {
  const answers = [answer];
  const { store, settle, callsTo, actionTypes } = testStore([ErrorInterceptorSaga, saga], {
    [change]: () => answers.pop() ?? { body: { result: true, contents: [], expire_date_at: null } },
    [look]: held ? { body: held } : lost,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  if (known) store.dispatch(known);
  store.dispatch(action);
  await settle();
  const texts = jest.mocked(showAlert).mock.calls.map(([title, text]) => title ?? text);
  return { texts, calls: callsTo(change).length, types: actionTypes() };
}
