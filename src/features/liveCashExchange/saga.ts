import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, Unsure } from '@/features/errorInterceptor/tellFailure';
import { askForMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  cashTransferCheckFailed,
  cashTransferChecked,
  checkCashTransfer,
  createCashTransferFailed,
  createCashTransferSucceeded,
  fetchCashTransferFailed,
  fetchCashTransferSucceeded,
  fetchLiveInfoFailed,
  fetchLiveInfoSucceeded,
  type createCashTransferRequested,
} from './actions';
import {
  createCashTransferRequests,
  fetchCashTransferRequests,
  fetchLiveInfoRequests,
  parseCreateCashTransferResponse,
  parseFetchCashTransfersResponse,
  parseFetchLiveInfoResponse,
} from './api';
import { isSightAwaitedSelector } from './selectors';

export function* fetchCashTransferRequestedSaga() {
  const reply = yield* call(fetchCashTransferRequests);
  const { transferRequests, totalAmount } = parseFetchCashTransfersResponse(reply);
  yield* put(fetchCashTransferSucceeded(transferRequests, totalAmount));
}

/** An equal amount may have been asked for before, so nothing proves that this one was. */
export function* createCashTransferRequestedSaga({
  amount,
  complete,
}: ReturnType<typeof createCashTransferRequested>) {
  const { cash } = yield* makeSure(
    function* () {
      return parseCreateCashTransferResponse(yield* call(createCashTransferRequests, amount));
    },
    undefined,
    { costs: true, where: t('unsure.where.Cash') },
  );
  yield* put(createCashTransferSucceeded(cash));
  showAlert(
    t('liveCash.confirmRequestForCash.Complete'),
    undefined,
    [{ text: t('common.OK'), onPress: complete }],
    { cancelable: false },
  );
}

function* checkCashTransferSaga() {
  yield* askForMyProfile();
  yield* fetchCashTransferRequestedSaga();
  yield* put(cashTransferChecked());
}

/**
 * She has left with a doubt, come back, and gone on to the last look before money is asked for, which doesn't show her balance.
 * There the warning stays, with what holds by now.
 */
function* lookOnceMoreSaga() {
  if (yield* select(isSightAwaitedSelector)) yield* put(checkCashTransfer());
}

export function* fetchLiveInfoRequestedSaga() {
  const { agora, transferRequest } = parseFetchLiveInfoResponse(yield* call(fetchLiveInfoRequests));
  yield* put(fetchLiveInfoSucceeded(agora, transferRequest));
}

export function* LiveCashExchangeSaga() {
  yield* onLatest(ActionType.FetchCashTransferRequested, fetchCashTransferRequestedSaga, {
    failed: fetchCashTransferFailed,
  });
  yield* onFirst(ActionType.CreateCashTransferRequested, createCashTransferRequestedSaga, {
    failed: (error) => {
      if (error instanceof Unsure) return checkCashTransfer();
      tellFailure(error);
      return createCashTransferFailed();
    },
  });
  yield* onLatest(ActionType.CheckCashTransfer, checkCashTransferSaga, { failed: cashTransferCheckFailed });
  yield* onEvery(ActionType.SetCashExchangeAmount, lookOnceMoreSaga);
  yield* onLatest(ActionType.FetchLiveInfoRequested, fetchLiveInfoRequestedSaga, {
    failed: fetchLiveInfoFailed,
  });
}
