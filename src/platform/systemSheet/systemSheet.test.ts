import { AppState, Platform, type AppStateStatus } from 'react-native';

import { duringSystemSheet, isSystemSheetOpen } from './systemSheet';

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void);
  return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) } as never;
});
function become(state: AppStateStatus) {
  // The state is set before anybody is told, because noteLeaving asks for the current state
  // instead of being handed it.
  AppState.currentState = state;
  listeners.forEach((listener) => listener(state));
}
/**
 * A sheet is taken off only after inFront has resolved, which the promise of duringSystemSheet
 * doesn't wait for.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => become('active'));

it('covers the time until the client is in front again, also when the sheet fails', async () => {
  // Replaced as soon as duringSystemSheet is called, as it starts the work before its first wait.
  let fail = () => {};
  const sheet = duringSystemSheet(
    () => new Promise((_, reject) => (fail = () => reject(new Error('refused')))),
  );
  become('inactive');
  expect(isSystemSheetOpen()).toBe(true);
  fail();
  await expect(sheet).rejects.toThrow('refused');
  // The caller already has the error, but the client is still inactive, so the sheet goes on
  // counting.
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
  // Coming back doesn't restore the sheet on iOS, though its work is still running: it was cleared
  // when the client left.
  expect(isSystemSheetOpen()).toBe(Platform.OS === 'android');
  close();
  await sheet;
  await settle();
  expect(isSystemSheetOpen()).toBe(false);
});

// Five minutes are exactly the limit and still count as a look, since only more than 300,000 ms is
// too long; six minutes make 360,000.
it.each([
  ['a look at the photos', 5, true],
  ['a phone that was put away', 6, false],
])('takes %s for what it is on Android, where both look alike', async (_, minutes, isCovered) => {
  // The absence starts at 0, which must count as a time and not as "never away".
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  let close = () => {};
  const sheet = duringSystemSheet(() => new Promise<void>((resolve) => (close = resolve)));
  become('background');
  clock.mockReturnValue(minutes * 60_000);
  become('active');
  const isAndroid = Platform.OS === 'android';
  // Whoever asks first changes nothing for the others.
  expect([isSystemSheetOpen(), isSystemSheetOpen()]).toEqual(Array(2).fill(isAndroid && isCovered));
  // The question for the finger that follows is a new one.
  const question = duringSystemSheet(async () => undefined);
  // True on both platforms and after both absences: clearing takes the sheets that were up before,
  // and the return has ended the absence, so the new one stays.
  expect(isSystemSheetOpen()).toBe(true);
  close();
  await Promise.all([sheet, question]);
  await settle();
  expect(isSystemSheetOpen()).toBe(false);
  clock.mockRestore();
});
