import type { RootState } from '@/store/rootReducer';

export const deviceTokenSelector = (state: RootState) => state.pushNotification.deviceToken;
