/** Calls for tests: what the service answers about them, and a member who is signed in. */
import type { Saga } from 'redux-saga';

import { Gender } from '@/api/gender';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import type { IncomingCall } from '@/features/calls/records';
import { baseInfoRequest, callRequest } from '@/features/calls/actions';
import { testStore, type Replies } from '@/store/testStore';

import { engines } from './fakeEngine';

const ok = (fields: object) => ({ body: { result: true, message: '', ...fields } });

export const prices = {
  agora: { appid: 'app' },
  caller_info: { preparation_time: 10, charge_interval_time: 60, voice_call_coin: 100, video_call_coin: 200 },
};

/** Member 7 calls member 12, or the other way round. */
export const callReply = (key: string, role: 'publisher' | 'subscriber', callType = 'voice') =>
  ok({
    call_object: {
      id: 1,
      user_id: role === 'publisher' ? 7 : 12,
      target_user_id: role === 'publisher' ? 12 : 7,
      call_type: callType,
      unique_key: key,
      start_at: '',
      end_at: '',
      opposite_user_name: 'Ren',
      opposite_user_profile_image: '',
    },
    call_connection: { id: 1, role, app_id: 'app', token: 'channel token' },
  });

export const payReply = (nextToEnd = false) => ({
  body: { next_to_end: nextToEnd, purchasable: true, current_charge_coin: 100, total_charge_coin: 100 },
});

export const callReplies = {
  'GET /v2/calls/base_info': () => ok(prices),
  'POST /v2/calls': ({ body }) => callReply('placed', 'publisher', (body as { call_type: string }).call_type),
  'POST /v1/calls/ringing/answer': callReply('ringing', 'subscriber'),
  'POST /v2/calls/placed/pay': payReply(),
  'POST /v2/calls/placed/end': ok({}),
} satisfies Replies;

export function signIn({ store }: ReturnType<typeof testStore>, gender: Gender, coin = 1000): void {
  store.dispatch(loginSucceeded('T', { id: 7, uniqueKey: 'mine' } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ gender, coin, age: 30 } as MyProfile));
}

export const ringing = (uniqueKey: string, enabled = true): IncomingCall => ({
  room: 'start_call_mine',
  callType: 'voice',
  uniqueKey,
  enabled,
  profile: {
    userId: 12,
    name: 'Ren',
    gender: 'male',
    age: 31,
    profAddress: null,
    height: null,
    profJob: null,
    online: true,
    profileImage: null,
  },
});

export const passSeconds = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
export const engine = () => engines.at(-1)!;

/** A member who knows the prices. The test brings the calls' workflow, and what stands in for engine and alerts. */
export async function openCalls(workflow: Saga, gender: Gender = Gender.Man, replies: Replies = {}) {
  const test = testStore([workflow], { ...callReplies, ...replies });
  signIn(test, gender);
  const { dispatch, getState } = test.store;
  dispatch(baseInfoRequest());
  await passSeconds(0);
  return {
    ...test,
    dispatch,
    calls: () => getState().calls,
    /** As the caller, with somebody who answers. */
    async talk(callType: 'voice' | 'video' = 'voice') {
      dispatch(callRequest(callType, 12));
      await passSeconds(0);
      engine().says('UserJoined', 12);
      await passSeconds(0);
    },
    payments: () => test.callsTo('POST /v2/calls/placed/pay').length,
  };
}
