/*
 * Reads whether the don't-show-again box was left checked.
 */
import type { RootState } from '@/store/rootReducer';

export const isCheckDontShowAgainSelector = (state: RootState) =>
  state.yellowCardPenaltyUserModal.isCheckDontShowAgain;
