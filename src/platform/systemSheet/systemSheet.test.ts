import { AppState, Platform, type AppStateStatus } from 'react-native';

import { duringSystemSheet, isSystemSheetOpen } from './systemSheet';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void);
  return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) } as never;
});
function become(state: AppStateStatus) {
  AppState.currentState = state;
  listeners.forEach((listener) => listener(state));
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => become('active'));

it('covers the time until the client is in front again, also when the sheet fails', async () => {
  let fail = () => {};
  const sheet = duringSystemSheet(
    () => new Promise((_, reject) => (fail = () => reject(new Error('refused')))),
  );
  become('inactive');
  expect(isSystemSheetOpen()).toBe(true);
  fail();
  await expect(sheet).rejects.toThrow('refused');
  expect(isSystemSheetOpen()).toBe(true);
  become('active');
  expect(isSystemSheetOpen()).toBe(true); // Others may hear of this change after us.
  await settle();
  expect(isSystemSheetOpen()).toBe(false);
});

it('tells a member who leaves the client meanwhile from one who looks at the sheet', async () => {
  let close = () => {};
  const sheet = duringSystemSheet(() => new Promise<void>((resolve) => (close = resolve)));
  become('background');
  // Android shows its own pickers as another app, iOS never does.
  expect(isSystemSheetOpen()).toBe(Platform.OS === 'android');
  become('active');
  expect(isSystemSheetOpen()).toBe(Platform.OS === 'android');
  close();
  await sheet;
  await settle();
  expect(isSystemSheetOpen()).toBe(false);
});
