import { call, put } from 'typed-redux-saga';

import { searchResultResponseConverter } from '@/features/searchResult/api';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  exampleUserListFailure,
  exampleUserListSuccess,
  type exampleUserListRequest,
} from './actions';
import { getExampleMembers } from './api';

export function* ExampleFetchRequestedSaga({ gender }: ReturnType<typeof exampleUserListRequest>) {
  const { data } = yield* call(getExampleMembers, gender);
  yield* put(exampleUserListSuccess(searchResultResponseConverter(data)));
}

export function* WelcomeSaga() {
  yield* onLatest(ActionType.ExampleUserListRequest, ExampleFetchRequestedSaga, {
    failed: exampleUserListFailure,
  });
}
