import { AppState as NativeAppState } from 'react-native';

import type { AppState, CurrentAppState, OnAppStateChange } from './contract';

// While it starts, iOS doesn't know the state yet: the client is on its way to the front then.
const toAppState = (state: string | null | undefined): AppState =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const currentAppState: CurrentAppState = () => toAppState(NativeAppState.currentState);

export const onAppStateChange: OnAppStateChange = (listener) => {
  const subscription = NativeAppState.addEventListener('change', (state) => listener(toAppState(state)));
  return () => subscription.remove();
};
