import type { RootState } from '@/store/rootReducer';

export const isForgotPasswordSucceededSelector = (state: RootState) => state.forgotPassword.succeeded;
export const isForgotPasswordFailedSelector = (state: RootState) => state.forgotPassword.failed;
export const isUnknownMemberSelector = (state: RootState) =>
  state.forgotPassword.failed && state.forgotPassword.isAnswered;
export const requestingSelector = (state: RootState) => state.forgotPassword.requesting;
