import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchBankAccountFailed,
  fetchBankAccountRequested,
  fetchBankAccountSucceeded,
  fetchBankBranchesFailed,
  fetchBankBranchesSucceeded,
  fetchBanksFailed,
  fetchBanksSucceeded,
  updateBankAccountFailed,
  updateBankAccountSucceeded,
  type fetchBankBranchesRequested,
  type fetchBanksRequested,
  type updateBankAccountRequested,
} from './actions';
import {
  fetchBankAccount,
  fetchBankBranches,
  fetchBanks,
  parseFetchBankAccountResponse,
  parseFetchBankBranchesResponse,
  parseFetchBanksResponse,
  parseUpdateBankAccountResponse,
  updateBankAccount,
} from './api';
import { tempBankAccountSelector } from './selectors';

export function* fetchBanksRequestedSaga({ payload }: ReturnType<typeof fetchBanksRequested>) {
  yield* put(fetchBanksSucceeded(parseFetchBanksResponse(yield* call(fetchBanks, payload))));
}

export function* fetchBankBranchesRequestedSaga({
  bankCode,
  payload,
}: ReturnType<typeof fetchBankBranchesRequested>) {
  const reply = yield* call(fetchBankBranches, bankCode, payload);
  yield* put(fetchBankBranchesSucceeded(parseFetchBankBranchesResponse(reply)));
}

export function* fetchBankAccountRequestedSaga() {
  // A reply from before a change of which nobody can tell would name the former account.
  const reply = yield* upToDate(ActionType.UpdateBankAccountFailed, fetchBankAccount);
  yield* put(fetchBankAccountSucceeded(parseFetchBankAccountResponse(reply)));
}

const savedFields = [
  'bankCode',
  'branchCode',
  'accountType',
  'accountNumber',
  'firstName',
  'lastName',
] as const;

export function* updateBankAccountRequestedSaga(action: ReturnType<typeof updateBankAccountRequested>) {
  const { type: _, complete, ...saved } = action;
  // What the banks' lists have told besides.
  const { bankName = '', branchName = '', accountName = '' } = (yield* select(tempBankAccountSelector)) ?? {};
  yield* makeSure<true>(
    function* () {
      parseUpdateBankAccountResponse(yield* call(updateBankAccount, action));
      return true;
    },
    function* () {
      const held = parseFetchBankAccountResponse(yield* call(fetchBankAccount));
      return savedFields.every((field) => held?.[field] === saved[field]) || undefined;
    },
    { where: t('unsure.where.BankAccount') },
  );
  yield* put(updateBankAccountSucceeded());
  // Her money goes there from now on, even if it can't be read again.
  yield* put(fetchBankAccountSucceeded({ bankName, branchName, accountName, ...saved }));
  yield* put(fetchBankAccountRequested());
  complete?.();
}

export function* EditBankSaga() {
  yield* onLatest(ActionType.FetchBanksRequested, fetchBanksRequestedSaga, { failed: fetchBanksFailed });
  yield* onLatest(ActionType.FetchBankBranchesRequested, fetchBankBranchesRequestedSaga, {
    failed: fetchBankBranchesFailed,
  });
  yield* onLatest(ActionType.FetchBankAccountRequested, fetchBankAccountRequestedSaga, {
    failed: fetchBankAccountFailed,
  });
  yield* onFirst(ActionType.UpdateBankAccountRequested, updateBankAccountRequestedSaga, {
    failed: told((_, __, isUnclear) => updateBankAccountFailed(isUnclear)),
  });
}
