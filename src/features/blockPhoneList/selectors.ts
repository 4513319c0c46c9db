/*
 * Reads the list of blocked numbers and the progress of a removal; the page number is what the
 * saga asks the service for.
 */
import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

export const pageSelector = (state: RootState) => state.blockPhoneList.pageNumber;
export const blockPhoneListSelector = (state: RootState) => joined(state.blockPhoneList.blockPhoneList);
export const deleteRequestingSelector = (state: RootState) => state.blockPhoneList.deleteRequesting;
export const deleteSucceededSelector = (state: RootState) => state.blockPhoneList.deleteSucceeded;
