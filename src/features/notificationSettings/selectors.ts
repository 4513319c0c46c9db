import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.notificationSettings;

export const requestingSelector = (state: RootState) => slice(state).requesting;
export const succeededSelector = (state: RootState) => slice(state).succeeded;
export const failedSelector = (state: RootState) => slice(state).failed;
export const notificationSettingsSelector = (state: RootState) => slice(state).notify;
