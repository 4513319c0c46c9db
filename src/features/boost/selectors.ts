import type { RootState } from '@/store/rootReducer';

export const showSelector = (state: RootState) => state.boost.show;
export const requestingInfoSelector = (state: RootState) => state.boost.requestingInfo;
export const boostingSelector = (state: RootState) => state.boost.boosting;
export const completedSelector = (state: RootState) => state.boost.boostCompleted;
export const impressionBoostStatusSelector = (state: RootState) => state.boost.impressionBoostStatus;
export const boostInfoSelector = (state: RootState) => state.boost.info;
