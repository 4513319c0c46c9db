import type { AppState, CurrentAppState, OnAppStateChange } from './contract';

export const currentAppState: CurrentAppState = () =>
  document.visibilityState === 'hidden' ? 'background' : 'active';

export const onAppStateChange: OnAppStateChange = (listener) => {
  let last = currentAppState();
  const report = (state: AppState) => {
    if (state === last) return;
    last = state;
    listener(state);
  };
  const onVisibility = () => report(currentAppState());
  const onLeave = () => report('background');
  document.addEventListener('visibilitychange', onVisibility);
  // A page that is left for another address may never be told that it is hidden.
  window.addEventListener('pagehide', onLeave);
  window.addEventListener('pageshow', onVisibility);
  return () => {
    document.removeEventListener('visibilitychange', onVisibility);
    window.removeEventListener('pagehide', onLeave);
    window.removeEventListener('pageshow', onVisibility);
  };
};
