import type { RootState } from '@/store/rootReducer';

export const statusSelector = (state: RootState) => state.unlimitedFreeLike.status;
export const remainingSecSelector = (state: RootState) => state.unlimitedFreeLike.remainingSec;
export const unlimitedFreeLikeEndTimeSelector = (state: RootState) => state.unlimitedFreeLike.endTime;
export const isFreeLikeTimeComingSelector = (state: RootState) => state.unlimitedFreeLike.requesting;
export const hasFreeLikeTimeFailedSelector = (state: RootState) => state.unlimitedFreeLike.failed;
/** Whether likes cost nothing at this moment. */
export const isFreeLikeTimeSelector = (state: RootState) => remainingSecSelector(state) > 0;
