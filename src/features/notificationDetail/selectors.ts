import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.notificationDetail.requesting;
export const failedSelector = (state: RootState) => state.notificationDetail.failed;
export const notificationDetailSelector = (state: RootState) => state.notificationDetail.notificationDetail;
