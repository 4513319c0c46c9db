import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.research.requesting;
export const succeededSelector = (state: RootState) => state.research.succeeded;
