import type { RootState } from '@/store/rootReducer';

export const startLiveInfoSelector = (state: RootState) => state.startLiveNotification.startLiveInfo;
