/** "inactive" is a sheet of the system's over the client, or a glance at the list of open apps. */
export type AppState = 'active' | 'inactive' | 'background';

export type CurrentAppState = () => AppState;
export type OnAppStateChange = (listener: (state: AppState) => void) => () => void;
