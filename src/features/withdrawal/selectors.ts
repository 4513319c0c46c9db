import type { RootState } from '@/store/rootReducer';

export const withdrawalListSelector = (state: RootState) => state.withdrawal.withdrawalList;
export const requestingSelector = (state: RootState) => state.withdrawal.requesting;
