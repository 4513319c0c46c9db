import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { answerSucceeded, callsReset } from '@/features/calls/actions';
import { parseCallsResponse } from '@/features/calls/api';
import { useRoom } from '@/realtime/useRoom';
import { testStore } from '@/store/testStore';
import { callReply, signIn } from '@/testing/callService';

import { useCallsWebSocket } from './useCallsWebSocket';

jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));

const room = () => jest.mocked(useRoom).mock.lastCall?.[0];
const says = (message: object) =>
  act(async () => jest.mocked(useRoom).mock.lastCall?.[1].onMessage({ ...message }));

const ringing = {
  room: 'start_call_mine',
  call_type: 'video',
  unique_key: 'ringing',
  enabled: true,
  profile: {
    user_id: 12,
    name: 'Ren',
    sex_enum: 'male',
    age: 31,
    online: true,
    prof_address: null,
    prof_job: null,
    profile_image: null,
    height: null,
  },
};
const lastWord = { room: 'ringing', type: 'end_of_call', call_time: 65, total_caller_charge_coin: 200 };

it('hears of calls, then of the end of its own one, and then of calls again', async () => {
  const test = testStore([]);
  const { dispatch, getState } = test.store;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={test.store}>{children}</Provider>
  );
  await renderHook(useCallsWebSocket, { wrapper });
  expect(room()).toBeUndefined();
  await act(async () => signIn(test, Gender.Man));
  expect(room()).toBe('start_call_mine');
  await says(ringing);
  expect(getState().calls.incomingCall).toMatchObject({ callType: 'video', profile: { gender: 'male' } });

  const answer = parseCallsResponse({ data: callReply('ringing', 'subscriber').body });
  await act(async () => dispatch(answerSucceeded(answer)));
  expect(room()).toBe('ringing');
  await act(async () => dispatch(callsReset({ withoutEndOfCall: true })));
  expect(room()).toBe('ringing');
  await says(lastWord);
  expect(test.actionTypes().slice(-2)).toEqual(['EndOfCallSet', 'FetchMyProfileRequested']);
  await act(async () => dispatch(callsReset()));
  expect(room()).toBe('start_call_mine');
});

it('drops what is neither', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const test = testStore([]);
  await renderHook(useCallsWebSocket, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={test.store}>{children}</Provider>,
  });
  const before = test.actionTypes().length;
  for (const bad of [{ ...ringing, profile: {} }, { ...lastWord, type: 'pause' }, {}]) await says(bad);
  expect(test.actionTypes()).toHaveLength(before);
  complaints.mockRestore();
});
