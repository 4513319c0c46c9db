import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { dispatch } from '@/store/instance';
import { afterQuiet, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  boostFailed,
  boostInfoFailure,
  boostInfoSuccess,
  boostSucceeded,
  changeBoostModalVisible,
  checkBoostStatusFailed,
  checkBoostStatusRequested,
  checkBoostStatusSucceeded,
  type boostRequested,
} from './actions';
import {
  getBoostInfo,
  getBoostStatus,
  parseBoostInfoSuccessResponse,
  parseBoostSuccessResponse,
  parseImpressionBoostStatusListResponse,
  postBoost,
  postDisplayedFinishModal,
} from './api';

/** Several parts of the screen ask at once; the service is asked once. */
const quietMs = 100;

export function* CheckBoostStatusRequestSaga() {
  const response = yield* call(getBoostStatus);
  yield* put(checkBoostStatusSucceeded(parseImpressionBoostStatusListResponse(response)[0]));
}

export function* BoostInfoRequestSaga() {
  const info = parseBoostInfoSuccessResponse(yield* call(getBoostInfo));
  yield* put(boostInfoSuccess(info.normal_boost, info.super_boosts));
}

/** After the good news the dialog has done its work, and the points are fewer. */
export function dispatchChangeBoostModalVisible(): void {
  dispatch(changeBoostModalVisible());
  dispatch(setIsNeedCheckLackOfPoints('boost'));
}

/** The running boost and the points left, as the service holds them. */
function* lookAgain() {
  yield* put(checkBoostStatusRequested());
  yield* put(fetchMyProfileRequested());
}

export function* BoostRequestSaga({ superBoostType }: ReturnType<typeof boostRequested>) {
  try {
    const { message } = parseBoostSuccessResponse(yield* call(postBoost, superBoostType));
    yield* put(boostSucceeded());
    yield* lookAgain();
    showAlert(message, undefined, [{ text: t('common.OK'), onPress: dispatchChangeBoostModalVisible }]);
  } catch (error) {
    // It may run all the same.
    if (isUnclear(error)) yield* lookAgain();
    throw error;
  }
}

export function* BoostSaga() {
  yield* afterQuiet(quietMs, ActionType.CheckBoostStatusRequest, CheckBoostStatusRequestSaga, {
    failed: checkBoostStatusFailed,
  });
  // A hurried second tap buys no second boost.
  yield* onFirst(ActionType.BoostRequest, BoostRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return boostFailed();
    },
  });
  yield* onLatest(ActionType.BoostInfoRequest, BoostInfoRequestSaga, { failed: boostInfoFailure });
  yield* onFirst(ActionType.DisplayedFinishModalRequest, function* () {
    yield* call(postDisplayedFinishModal);
  });
}
