import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.changePassword.requesting;
export const isUnclearSelector = (state: RootState) => state.changePassword.isUnclear ?? false;
export const succeededSelector = (state: RootState) => state.changePassword.succeeded;
