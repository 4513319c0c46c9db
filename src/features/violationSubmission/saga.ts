import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { routeParamsSelector } from '@/features/violations/selectors';
import { startOverAt } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { onFirst } from '@/workflow/watch';

import { ActionType, submitViolationFailed, submitViolationSucceeded, type submitViolation } from './actions';
import { parseDescription, postViolation } from './api';

export function* SubmitViolation(action: ReturnType<typeof submitViolation>) {
  const { userId, name, profileImageUrl, isDeletedUser } = action;
  const reported = yield* select(routeParamsSelector);
  const answer = yield* makeSure(
    function* () {
      return parseDescription(yield* call(postViolation, action));
    },
    // Members see their reports nowhere.
    undefined,
    {},
  );
  yield* put(submitViolationSucceeded(answer));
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
