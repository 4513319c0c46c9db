import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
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
  const reply = yield* call(fetchBankAccount);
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
  yield* makeSure<true>(
    function* () {
      parseUpdateBankAccountResponse(yield* call(updateBankAccount, action));
      return true;
    },
    function* () {
      const saved = parseFetchBankAccountResponse(yield* call(fetchBankAccount));
      return savedFields.every((field) => saved?.[field] === action[field]) || undefined;
    },
    { where: t('unsure.where.BankAccount') },
  );
  yield* put(updateBankAccountSucceeded());
  yield* put(fetchBankAccountRequested());
  action.complete?.();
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
    failed: told(updateBankAccountFailed),
  });
}
