import type { RootState } from '@/store/rootReducer';

export const isEnabledSelector = (state: RootState) => state.footprintSetting.isEnabled;
export const fetchRequestedSelector = (state: RootState) => state.footprintSetting.fetchRequested;
export const updateRequestedSelector = (state: RootState) => state.footprintSetting.updateRequested;
export const hasFetchFailedSelector = (state: RootState) => Boolean(state.footprintSetting.fetchError);
