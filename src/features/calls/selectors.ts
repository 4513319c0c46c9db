import type { RootState } from '@/store/rootReducer';

export const isUpdateCallAllowRequestingSelector = (state: RootState) =>
  state.calls.isUpdateCallAllowRequesting;
