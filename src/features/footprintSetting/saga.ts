import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchFootprintSettingFailed,
  fetchFootprintSettingSucceeded,
  updateFootprintSettingFailed,
  updateFootprintSettingSucceeded,
  type updateFootprintSettingRequested,
} from './actions';
import { getFootprintSetting, parseFetchSucceededResponse, postFootprintSetting } from './api';

export function* FetchFootprintSettingRequestedSaga() {
  const reply = yield* upToDate(ActionType.UpdateFootprintSettingSucceeded, getFootprintSetting);
  yield* put(fetchFootprintSettingSucceeded(parseFetchSucceededResponse(reply)));
}

export function* UpdateFootprintSettingRequestedSaga({
  isEnabled,
}: ReturnType<typeof updateFootprintSettingRequested>) {
  yield* makeSure<true>(
    function* () {
      return requireSuccess(yield* call(postFootprintSetting, isEnabled));
    },
    function* () {
      return parseFetchSucceededResponse(yield* call(getFootprintSetting)) === isEnabled || undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(updateFootprintSettingSucceeded(isEnabled));
}

export function* FootprintSettingSaga() {
  yield* onLatest(ActionType.FetchFootprintSettingRequested, FetchFootprintSettingRequestedSaga, {
    failed: (error) => fetchFootprintSettingFailed(refusalOf(error)),
  });
  yield* inTurn(ActionType.UpdateFootprintSettingRequested, UpdateFootprintSettingRequestedSaga, {
    failed: told((refusal, _, isUnclear) => updateFootprintSettingFailed(refusal, isUnclear)),
  });
}
