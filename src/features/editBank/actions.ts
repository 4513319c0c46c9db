import type { ActionsOf } from '@/workflow/actionsOf';

import type { Bank, BankAccount, BankBranch, BankSearch } from './records';

export const ActionType = {
  FetchBanksRequested: 'FetchBanksRequested',
  FetchBanksSucceeded: 'FetchBanksSucceeded',
  FetchBanksFailed: 'FetchBanksFailed',
  FetchBankBranchesRequested: 'FetchBankBranchesRequested',
  FetchBankBranchesSucceeded: 'FetchBankBranchesSucceeded',
  FetchBankBranchesFailed: 'FetchBankBranchesFailed',
  FetchBankAccountRequested: 'FetchBankAccountRequested',
  FetchBankAccountSucceeded: 'FetchBankAccountSucceeded',
  FetchBankAccountFailed: 'FetchBankAccountFailed',
  UpdateBankAccountRequested: 'UpdateBankAccountRequested',
  UpdateBankAccountSucceeded: 'UpdateBankAccountSucceeded',
  UpdateBankAccountFailed: 'UpdateBankAccountFailed',
  SelectBankSetting: 'SelectBankSetting',
  ResetBanks: 'ResetBanks',
  ResetBankBranchs: 'ResetBankBranchs',
} as const;

export const fetchBanksRequested = (payload?: BankSearch) => ({
  type: ActionType.FetchBanksRequested,
  payload,
});
export const fetchBanksSucceeded = (banks: Bank[]) => ({ type: ActionType.FetchBanksSucceeded, banks });
export const fetchBanksFailed = () => ({ type: ActionType.FetchBanksFailed });

export const fetchBankBranchesRequested = (bankCode: string, payload?: BankSearch) => ({
  type: ActionType.FetchBankBranchesRequested,
  bankCode,
  payload,
});
export const fetchBankBranchesSucceeded = (bankBranches: BankBranch[]) => ({
  type: ActionType.FetchBankBranchesSucceeded,
  bankBranches,
});
export const fetchBankBranchesFailed = () => ({ type: ActionType.FetchBankBranchesFailed });

export const fetchBankAccountRequested = () => ({ type: ActionType.FetchBankAccountRequested });
export const fetchBankAccountSucceeded = (bankAccount: BankAccount | null) => ({
  type: ActionType.FetchBankAccountSucceeded,
  bankAccount,
});
export const fetchBankAccountFailed = () => ({ type: ActionType.FetchBankAccountFailed });

export const updateBankAccountRequested = (
  bankCode: string,
  branchCode: string,
  accountType: number,
  accountNumber: string,
  firstName: string,
  lastName: string,
  complete?: () => void,
) => ({
  type: ActionType.UpdateBankAccountRequested,
  bankCode,
  branchCode,
  accountType,
  accountNumber,
  firstName,
  lastName,
  complete,
});
export const updateBankAccountSucceeded = () => ({ type: ActionType.UpdateBankAccountSucceeded });
/** `isUnclear`: nobody can tell which account is saved now. */
export const updateBankAccountFailed = (isUnclear = false) => ({
  type: ActionType.UpdateBankAccountFailed,
  isUnclear,
});

/** The account that is being edited; nothing ends the editing. */
export const selectBankSetting = (bankAccount?: Partial<BankAccount>) => ({
  type: ActionType.SelectBankSetting,
  bankAccount,
});
export const resetBanks = () => ({ type: ActionType.ResetBanks });
export const resetBankBranchs = () => ({ type: ActionType.ResetBankBranchs });

export type EditBankAction = ActionsOf<typeof import('./actions')>;
