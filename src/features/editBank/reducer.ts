import type { UnknownAction } from 'redux';

import { ActionType, type EditBankAction } from './actions';
import type { Bank, BankAccount, BankBranch } from './records';

/** How a request stands; one that succeeded, or was never made, isn't there. */
type Requests = Partial<Record<'banks' | 'bankBranches' | 'account' | 'update', 'underWay' | 'failed'>>;

/** Where a woman's earnings go, and what she chooses it from. */
export interface EditBankState {
  banks: Bank[];
  bankBranches: BankBranch[];
  /** The saved one: null when there is none, nothing until the service has told. */
  account?: BankAccount | null;
  /** The one being edited, as far as it goes. */
  tempAccount?: Partial<BankAccount>;
  requests: Requests;
}

const initialState: EditBankState = { banks: [], bankBranches: [], requests: {} };

export function editBankReducer(state = initialState, unknown: UnknownAction): EditBankState {
  const action = unknown as EditBankAction;
  const requests = (change: Requests) => ({ requests: { ...state.requests, ...change } });
  switch (action.type) {
    case ActionType.FetchBanksRequested:
      return { ...state, ...requests({ banks: 'underWay' }) };
    case ActionType.FetchBanksSucceeded:
      return { ...state, ...requests({ banks: undefined }), banks: action.banks };
    case ActionType.FetchBanksFailed:
      return { ...state, ...requests({ banks: 'failed' }) };
    case ActionType.FetchBankBranchesRequested:
      return { ...state, ...requests({ bankBranches: 'underWay' }) };
    case ActionType.FetchBankBranchesSucceeded:
      return { ...state, ...requests({ bankBranches: undefined }), bankBranches: action.bankBranches };
    case ActionType.FetchBankBranchesFailed:
      return { ...state, ...requests({ bankBranches: 'failed' }) };
    case ActionType.FetchBankAccountRequested:
      return { ...state, ...requests({ account: 'underWay' }) };
    case ActionType.FetchBankAccountSucceeded:
      return { ...state, ...requests({ account: undefined }), account: action.bankAccount };
    case ActionType.FetchBankAccountFailed:
      return { ...state, ...requests({ account: 'failed' }) };
    case ActionType.UpdateBankAccountRequested:
      return { ...state, ...requests({ update: 'underWay' }) };
    case ActionType.UpdateBankAccountSucceeded:
      return { ...state, ...requests({ update: undefined }) };
    case ActionType.UpdateBankAccountFailed:
      return action.isUnclear
        ? { ...state, ...requests({ update: 'failed', account: 'failed' }), account: undefined }
        : { ...state, ...requests({ update: 'failed' }) };
    case ActionType.SelectBankSetting:
      return { ...state, tempAccount: action.bankAccount };
    case ActionType.ResetBanks:
      return { ...state, banks: [] };
    case ActionType.ResetBankBranchs:
      return { ...state, bankBranches: [] };
    default:
      return state;
  }
}
