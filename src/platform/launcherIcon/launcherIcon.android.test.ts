/*
 * Moves the app between front and background by hand and checks when Android's icon is really
 * changed. One choice waits through a system sheet and a call, then is applied a single time.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { enginesInUse } from '../realTimeEngine/enginesInUse';
import { duringSystemSheet } from '../systemSheet/systemSheet';
import { setLauncherIcon } from './launcherIcon';

const mockSetIcon = jest.fn(async (name: string | null) => name);
jest.mock('expo-alternate-app-icons', () => ({
  setAlternateAppIcon: (name: string | null) => mockSetIcon(name),
}));

const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void);
  return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) } as never;
});
function become(state: AppStateStatus) {
  AppState.currentState = state;
  // Goes through a copy, since a listener may remove itself while it is being called.
  [...listeners].forEach((listener) => listener(state));
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

it('leaves the icon alone until the member has left, and takes the last choice', async () => {
  await setLauncherIcon('Memo');
  await setLauncherIcon();
  // Each choice ends the wait of the one before, so `Memo` and the client's own icon are never
  // set.
  await setLauncherIcon('Box');

  // With a sheet open, going to the background doesn't count as leaving.
  let close = () => {};
  const picker = duringSystemSheet(() => new Promise<void>((resolve) => (close = resolve)));
  become('background');
  close();
  await picker;
  become('active');
  await settle();

  const call = {};
  // Neither does it while an engine is in use.
  enginesInUse.add(call);
  become('background');
  become('active');
  enginesInUse.delete(call);
  expect(mockSetIcon).not.toHaveBeenCalled();

  become('background');
  become('active');
  // The wait ended with the first real leaving, so this one changes nothing.
  become('background');
  expect(mockSetIcon.mock.calls).toEqual([['Box']]);
  become('active');
});
