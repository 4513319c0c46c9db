import { AppState as NativeAppState } from 'react-native';

import { currentAppState, onAppStateChange } from './appState';

it('counts a client that is still starting as in front', () => {
  let tell: (state: never) => void = () => undefined;
  jest.spyOn(NativeAppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener as typeof tell;
    return { remove: () => undefined } as never;
  });
  const heard: string[] = [];
  onAppStateChange((state) => heard.push(state));
  for (const state of ['unknown', 'inactive', 'background', 'active']) tell(state as never);
  expect(heard).toEqual(['active', 'inactive', 'background', 'active']);
  NativeAppState.currentState = 'unknown';
  expect(currentAppState()).toBe('active');
});
