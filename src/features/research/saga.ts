import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { updateProfile } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onFirst } from '@/workflow/watch';

import { ActionType, researchUserFailed, researchUserSucceeded, type researchUserRequested } from './actions';
import { postResearch } from './api';

export function* ResearchUserRequestSaga({ userId }: ReturnType<typeof researchUserRequested>) {
  requireSuccess(yield* call(postResearch, userId));
  yield* put(researchUserSucceeded());
  // A free one may be used up: until the profile is fetched again, nobody promises another.
  yield* put(updateProfile(userId, { isResearchFree: false }));
  showAlert(t('profileDetail.research.alert.success.Header'), t('profileDetail.research.alert.success.Body'));
}

export function* ResearchSaga() {
  yield* onFirst(ActionType.ResearchUserRequest, ResearchUserRequestSaga, {
    key: ({ userId }) => userId,
    failed: (error) => {
      tellFailure(error);
      return researchUserFailed();
    },
  });
}
