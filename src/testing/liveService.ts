/** Lives for tests: what the service answers about them, and a member who has come to one. */
import type { UnknownAction } from 'redux';

import { resetLive } from '@/features/live/actions';
import { LiveSaga } from '@/features/live/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { casterSent } from './liveCast';

export const cast = (key: string, userId = 1) => ({
  id: 5,
  unique_key: key,
  start_at: '',
  end_at: '',
  beg: { id: 1, content: 'A rose', livecast_gift_id: 3 },
  profile: casterSent(userId),
});
export const ok = (fields: object = {}) => ({ body: { result: true, message: '', ...fields } });
export const refusal = (error_code: number, message = 'No') => ({
  body: { result: false, message, error_code },
});
/** What a service in trouble often says, whatever it was asked for. */
export const overloaded = { status: 503, ...refusal(6, 'Busy') };
export const connected = (key: string, userId?: number) =>
  ok({ livecast: cast(key, userId), livecast_connection: { id: 1, role: '', token: 'T', app_id: 'A' } });
export const comment = (id: number, userId: number, text: string | null, gift: number | null = null) => ({
  id,
  comment_type: gift ? 'gift' : 'comment',
  comment: text,
  livecast_gift_id: gift,
  profile: casterSent(userId),
});

export const me = 7;
export const postRoute = 'POST /v1/livecasts/hers/comments';
export const readRoute = 'GET /v1/livecasts/hers/comments';

/** The own one is "mine", the other’s is "hers". */
export function enter(replies: Replies) {
  const service = testStore([LiveSaga], replies);
  const { store } = service;
  store.dispatch(loginSucceeded('T', { id: me } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: me, coin: 300 } as MyProfile));
  store.dispatch(resetLive());
  const live = () => store.getState().live;
  const does = async (...actions: UnknownAction[]) => {
    actions.forEach((action) => store.dispatch(action));
    await service.settle();
  };
  return { ...service, live, does };
}
export const said = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => title || message);
