import { call, fork, put, select } from 'typed-redux-saga';

import { NotSignedIn } from '@/api/request';
import { failureText } from '@/features/errorInterceptor/tellFailure';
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

/** Fetches what can be chosen in profiles and filters. */
export function* FiltersFetchRequestedSaga() {
  try {
    const { masters } = parseProfileMastersResponse(yield* call(getProfileMasters));
    yield* put(filtersFetchSucceeded(mastersByFilter(masters)));
  } catch (error) {
    yield* put(filtersFetchFailed(`Search filters not fetched => ${(error as Error).message}`));
    // Without any masters no profile can be filled in; with those of an earlier run everything goes on.
    if (error instanceof NotSignedIn || (yield* select(searchFiltersSelector))) return;
    yield* call(alertRetryFiltersFetchRequested, failureText(error));
  }
}

export function* SearchFilterFlowSaga() {
  yield* FiltersFetchRequestedSaga();
}

export function* SearchFilterSaga() {
  yield* onLatest(ActionType.FiltersFetchRequested, SearchFilterFlowSaga);
  yield* fork(withinLogin, FiltersFetchRequestedSaga);
}
