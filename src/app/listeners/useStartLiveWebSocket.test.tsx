import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { useRoom } from '@/realtime/useRoom';
import { testStore } from '@/store/testStore';

import { useStartLiveWebSocket } from './useStartLiveWebSocket';

jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));

const heard = () => jest.mocked(useRoom).mock.lastCall;
const profile = { user_id: 8, name: 'Aoi', age: 27, prof_address: null };

it('tells men with a confirmed age of lives that begin and end, and nobody else', async () => {
  const { store, actionTypes } = testStore([]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(useStartLiveWebSocket, { wrapper });
  const isHeardBy = async (me: Partial<MyProfile>) => {
    await act(async () => store.dispatch(fetchMyProfileSuccess(me as MyProfile)));
    return heard()?.[0] === '_livecast_info';
  };
  expect(await isHeardBy({ gender: Gender.Woman, ageConfirmedAt: '2026' })).toBe(false);
  expect(await isHeardBy({ gender: Gender.Man, ageConfirmedAt: null })).toBe(false);
  expect(await isHeardBy({ gender: Gender.Man, ageConfirmedAt: '2026' })).toBe(true);

  const before = actionTypes().length;
  await act(async () => {
    heard()?.[1].onMessage({ type: 'start_livecast', unique_key: 'live', profile });
    heard()?.[1].onMessage({ type: 'start_livecast', unique_key: 'live' });
    heard()?.[1].onMessage({ type: 'force_end_of_delivery', profile });
    heard()?.[1].onMessage({ type: 'end_of_delivery' });
    heard()?.[1].onJoined?.(true);
  });
  expect(actionTypes().slice(before)).toEqual([
    'FetchLiveCastsRequested',
    'AnnounceLive',
    'FetchLiveCastsRequested',
    'RemoveLiveCast',
    'FetchLiveCastsRequested',
  ]);
});
