import axios from 'axios';
import { call, fork, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { credentialsSelector } from '@/features/login/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { dispatch } from '@/store/instance';
import { onLatest, withinLogin } from '@/workflow/watch';

import { ActionType, filtersFetchFailed, filtersFetchRequested, filtersFetchSucceeded } from './actions';
import { getProfileMasters, mastersByFilter, parseProfileMastersResponse } from './api';
import { searchFiltersSelector } from './selectors';

/** Ends when the member has pressed the one button, which asks again. */
export const alertRetryFiltersFetchRequested = (message: string) =>
  new Promise<void>((resolve) => {
    const retry = () => {
      dispatch(filtersFetchRequested());
      resolve();
    };
    showAlert(
      '',
      message,
      [{ text: t('searchFilter.alerts.alertRetryFiltersFetchRequested.Retry'), onPress: retry }],
      { cancelable: false },
    );
  });

/** What a member can be told of a failure: the service's own words where it has any. */
function textOf(error: unknown): string {
  const refusal = refusalOf(error) ?? (error instanceof MastersRefused ? error : undefined);
  if (refusal) return refusal.message;
  const isUnreachable = axios.isAxiosError(error) && !error.response;
  return t(isUnreachable ? 'netInfo.OfflineDescription' : 'common.crash.Message');
}

class MastersRefused extends Error {}

/** Fetches what can be chosen in profiles and filters. */
export function* FiltersFetchRequestedSaga() {
  const login = yield* select(credentialsSelector);
  if (!login) return;
  try {
    const reply = parseProfileMastersResponse(yield* call(getProfileMasters, login.token, login.country));
    if (!reply.result) throw new MastersRefused(reply.message);
    yield* put(filtersFetchSucceeded(mastersByFilter(reply.masters)));
  } catch (error) {
    yield* put(filtersFetchFailed(`Search filters not fetched => ${(error as Error).message}`));
    // Without any masters no profile can be filled in; with those of an earlier run everything goes on.
    if (!(yield* select(searchFiltersSelector))) {
      yield* call(alertRetryFiltersFetchRequested, textOf(error));
    }
  }
}

export function* SearchFilterFlowSaga() {
  yield* FiltersFetchRequestedSaga();
}

export function* SearchFilterSaga() {
  yield* onLatest(ActionType.FiltersFetchRequested, SearchFilterFlowSaga);
  yield* fork(withinLogin, FiltersFetchRequestedSaga);
}
