import type { RootState } from '@/store/rootReducer';

export const passcodeStatusSelector = (state: RootState) => state.numberScreen.status;
