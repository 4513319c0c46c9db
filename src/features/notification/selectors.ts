import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.notification;

export const pageNumberSelector = (state: RootState) => slice(state).pageNumber;
export const emergencyNotificationsSelector = (state: RootState) => slice(state).emergencyNotifications;
