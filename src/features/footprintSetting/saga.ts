import { call, put } from 'typed-redux-saga';

import { isUnclear, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchFootprintSettingFailed,
  fetchFootprintSettingRequested,
  fetchFootprintSettingSucceeded,
  updateFootprintSettingFailed,
  updateFootprintSettingSucceeded,
  type updateFootprintSettingRequested,
} from './actions';
import { getFootprintSetting, parseFetchSucceededResponse, postFootprintSetting } from './api';

export function* FetchFootprintSettingRequestedSaga() {
  const isEnabled = parseFetchSucceededResponse(yield* call(getFootprintSetting));
  yield* put(fetchFootprintSettingSucceeded(isEnabled));
}

export function* UpdateFootprintSettingRequestedSaga({
  isEnabled,
}: ReturnType<typeof updateFootprintSettingRequested>) {
  try {
    requireSuccess(yield* call(postFootprintSetting, isEnabled));
  } catch (error) {
    // It may have worked: only the service knows now.
    if (isUnclear(error)) yield* put(fetchFootprintSettingRequested());
    throw error;
  }
  yield* put(updateFootprintSettingSucceeded(isEnabled));
}

export function* FootprintSettingSaga() {
  yield* onLatest(ActionType.FetchFootprintSettingRequested, FetchFootprintSettingRequestedSaga, {
    failed: (error) => fetchFootprintSettingFailed(refusalOf(error)),
  });
  yield* inTurn(ActionType.UpdateFootprintSettingRequested, UpdateFootprintSettingRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return updateFootprintSettingFailed(refusalOf(error));
    },
  });
}
