import { call, cancelled, put, select } from 'typed-redux-saga';

import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { dispatch, getState } from '@/store/instance';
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
import type { ImpressionBoostStatusRecord } from './records';
import { impressionBoostStatusSelector, showSelector } from './selectors';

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
  if (showSelector(getState())) dispatch(changeBoostModalVisible());
  dispatch(setIsNeedCheckLackOfPoints('boost'));
}

export function* BoostRequestSaga({ superBoostType }: ReturnType<typeof boostRequested>) {
  const startOf = (boost?: ImpressionBoostStatusRecord) => boost?.startAt.getTime();
  const before = startOf(yield* select(impressionBoostStatusSelector));
  try {
    const message = yield* makeSure(
      function* () {
        return parseBoostSuccessResponse(yield* call(postBoost, superBoostType)).message;
      },
      function* () {
        const [running] = parseImpressionBoostStatusListResponse(yield* call(getBoostStatus));
        return running && startOf(running) !== before ? t('boost.NowBoosting') : undefined;
      },
      { costs: true, isOnce: true, where: t('unsure.where.Points') },
    );
    yield* put(boostSucceeded());
    showAlert(message, undefined, [{ text: t('common.OK'), onPress: dispatchChangeBoostModalVisible }]);
  } finally {
    if (!(yield* cancelled())) yield* put(checkBoostStatusRequested());
  }
}

export function* BoostSaga() {
  yield* afterQuiet(quietMs, ActionType.CheckBoostStatusRequest, CheckBoostStatusRequestSaga, {
    failed: checkBoostStatusFailed,
  });
  // A hurried second tap buys no second boost.
  yield* onFirst(ActionType.BoostRequest, BoostRequestSaga, {
    failed: told(boostFailed),
  });
  yield* onLatest(ActionType.BoostInfoRequest, BoostInfoRequestSaga, { failed: boostInfoFailure });
  yield* onFirst(ActionType.DisplayedFinishModalRequest, function* () {
    yield* call(postDisplayedFinishModal);
  });
}
