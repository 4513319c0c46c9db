import type { RootState } from '@/store/rootReducer';

export const liveListSelector = (state: RootState) => state.liveList;
export const liveCastsSelector = (state: RootState) => state.liveList.liveCasts;
export const requestingSelector = (state: RootState) => state.liveList.requesting;
