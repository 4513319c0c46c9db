import type { RootState } from '@/store/rootReducer';

export const showSelector = (state: RootState) => state.boost.show;
export const requestingSelector = (state: RootState) => state.boost.requesting;
export const impressionBoostStatusSelector = (state: RootState) => state.boost.impressionBoostStatus;
