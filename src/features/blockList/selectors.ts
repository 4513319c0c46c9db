/*
 * Reads the list of blocked members from the store, where the pages are kept apart; joined makes
 * one list of them.
 */
import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

export const pageNumberSelector = (state: RootState) => state.blockList.pageNumber;
export const blockListSelector = (state: RootState) => joined(state.blockList.blockListRecords);
export const blockCompleteSelector = (state: RootState) => state.blockList.blockComplete;
export const targetUserIdSelector = (state: RootState) => state.blockList.targetUserId;
