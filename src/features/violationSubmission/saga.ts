import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { routeParamsSelector } from '@/features/violations/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { startOverAt } from '@/routes/navigateTo';
import { loadRoute } from '@/routes/knownRoutes';
import { currentRoute, currentRouteKey } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { onFirst } from '@/workflow/watch';

import { ActionType, submitViolationFailed, submitViolationSucceeded, type submitViolation } from './actions';
import { parseDescription, postViolation } from './api';

/** Whoever left the form while the report was on its way, and came back, reads its words there. */
function isBackAtForm(userId: number): boolean {
  const { name, params } = currentRoute() ?? {};
  return name === RouteName.ViolationsSubmission && (params as { userId?: number }).userId === userId;
}

export function* SubmitViolation(action: ReturnType<typeof submitViolation>) {
  const { userId, name, profileImageUrl, isDeletedUser } = action;
  const form = currentRouteKey();
  const reported = yield* select(routeParamsSelector);
  const answer = yield* makeSure(
    function* () {
      return parseDescription(yield* call(postViolation, action));
    },
    // Members see their reports nowhere.
    undefined,
    {},
  );
  // The form stays busy until it can be left: a second press would send a second report.
  yield* call(async () => loadRoute(RouteName.ViolationsSubmissionSuccess)?.catch(() => undefined));
  yield* put(submitViolationSucceeded(userId, answer));
  if (currentRouteKey() !== form && !isBackAtForm(userId)) {
    // The member has gone on, and may be typing.
    showAlert(t('violations.SuccessTitle'), answer);
    return;
  }
  startOverAt(
    [RouteName.BottomTabNavigator],
    [RouteName.ProfileDetail, { ...reported, userId }],
    [RouteName.ViolationsSubmissionSuccess, { userId, name, profileImageUrl, isDeletedUser }],
  );
}

export function* ViolationsSubmissionSaga() {
  yield* onFirst(ActionType.SubmitViolation, SubmitViolation, {
    failed: told(submitViolationFailed),
  });
}
