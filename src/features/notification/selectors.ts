import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.notification;

export const notificationsSelector = (state: RootState) => slice(state).notifications;
export const pageNumberSelector = (state: RootState) => slice(state).pageNumber;
export const isRequestingNotificationsSelector = (state: RootState) => slice(state).isRequestingNotifications;
export const allReadRequestingSelector = (state: RootState) => slice(state).allReadRequesting;
export const emergencyNotificationsSelector = (state: RootState) => slice(state).emergencyNotifications;
