import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { nextOffer } from '@/features/meetUp/offers/nextOffer';
import { startInstantDatesSelector, wishesSelector } from '@/features/meetUp/offers/selectors';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { onAppStateChange } from '@/platform/appState/appState';
import { useRoom } from '@/realtime/useRoom';
import { testStore, type Replies } from '@/store/testStore';
import { wireInstantDate } from '@/testing/instantDates';

import { useStartInstantDateWebSocket } from './useStartInstantDateWebSocket';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/appState/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));

async function woman(replies: Replies) {
  const service = testStore([MeetUpSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 12, uniqueKey: 'hers' } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ userId: 12, gender: 'female', age: 29 } as MyProfile));
  await renderHook(useStartInstantDateWebSocket, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={service.store}>{children}</Provider>,
  });
  const happens = (what?: () => void) =>
    act(async () => {
      what?.();
      await service.settle();
    });
  await happens();
  const offered = () => {
    const state = service.store.getState();
    return nextOffer(startInstantDatesSelector(state), wishesSelector(state), Date.now()).next?.id;
  };
  return { ...service, happens, offered };
}

const room = () => jest.mocked(useRoom).mock.lastCall![1];

it.each([
  ['her phone reaches the room', () => room().onJoined?.(false)],
  ['it reaches the room again', () => room().onJoined?.(true)],
  ['another offer comes', () => room().onMessage({ instant_date: wireInstantDate(2) })],
  ['she comes back to the client', () => jest.mocked(onAppStateChange).mock.lastCall![0]('active')],
])('asks anew for what was lost, without which she would get no offer, once %s', async (_, again) => {
  let isLost = true;
  const unlessLost = (body: object) => () => (isLost ? { status: 503, body: '' } : { body });
  const { happens, offered, callsTo } = await woman({
    'GET /v1/instant_dates': { body: { instant_dates: [wireInstantDate(1)] } },
    'GET /v1/instant_dates/setting': unlessLost({
      instant_date_setting: { id: 12, enabled: true, hide_matched: false, prefecture: { id: 13 } },
    }),
    'GET /v1/users/association_user_ids': unlessLost({ block_user_ids: [], match_user_ids: [] }),
  });
  expect(offered()).toBeUndefined();
  isLost = false;
  await happens(again);
  expect(offered()).toBe(1);
  expect(callsTo('GET /v1/instant_dates/setting')).toHaveLength(2);
});

it('offers her nothing any more of who hides it from matches, once he has answered her like', async () => {
  let matched: number[] = [];
  const { happens, offered } = await woman({
    'GET /v1/instant_dates': {
      body: { instant_dates: [{ ...wireInstantDate(1), hide_matched: true }, wireInstantDate(2)] },
    },
    'GET /v1/instant_dates/setting': {
      body: { instant_date_setting: { id: 12, enabled: true, hide_matched: false, prefecture: { id: 13 } } },
    },
    'GET /v1/users/association_user_ids': () => ({ body: { block_user_ids: [], match_user_ids: matched } }),
  });
  expect(offered()).toBe(1);
  matched = [10];
  const own = jest.mocked(useRoom).mock.calls.findLast(([name]) => name?.endsWith('+hers'))!;
  await happens(() => own[1].onMessage({ room: own[0], timestamp: 1, new_relation: 0 }));
  expect(offered()).toBe(2);
});
