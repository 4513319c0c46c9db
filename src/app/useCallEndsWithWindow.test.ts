import { renderHook } from '@testing-library/react-native';

import { CallsSaga } from '@/features/calls/saga';
import { engine, openCalls, passSeconds } from '@/testing/callService';

import { useCallEndsWithWindow } from './useCallEndsWithWindow';

jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('ends a call whose window was closed, and none whose window was replaced', async () => {
  const { talk, payments } = await openCalls(CallsSaga);
  await talk();
  const first = await renderHook(useCallEndsWithWindow);
  await first.unmount();
  const second = await renderHook(useCallEndsWithWindow);
  await passSeconds(10);
  expect([payments(), engine().isDestroyed]).toEqual([1, false]);
  await second.unmount();
  await passSeconds(100);
  expect([payments(), engine().isDestroyed]).toEqual([1, true]);
});
