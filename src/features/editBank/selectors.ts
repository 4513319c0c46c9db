import type { RootState } from '@/store/rootReducer';

export const banksSelector = (state: RootState) => state.editBank.banks;
export const bankBrachesSelector = (state: RootState) => state.editBank.bankBranches;
export const bankAccountSelector = (state: RootState) => state.editBank.account;
export const tempBankAccountSelector = (state: RootState) => state.editBank.tempAccount;
/** How the requests for banks, for branches, for the saved account and for a change of it stand. */
export const requestsSelector = (state: RootState) => state.editBank.requests;
