import type { RootState } from '@/store/rootReducer';

export const statusSelector = (state: RootState) => state.unlimitedFreeLike.status;
export const remainingSecSelector = (state: RootState) => state.unlimitedFreeLike.remainingSec;
export const unlimitedFreeLikeEndTimeSelector = (state: RootState) => state.unlimitedFreeLike.endTime;
