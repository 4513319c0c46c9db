import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.notificationDetail.requesting;
export const failedSelector = (state: RootState) => state.notificationDetail.failed;
