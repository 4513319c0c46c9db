import { call, put, select } from 'typed-redux-saga';

import { searchResultResponseConverter } from '@/features/searchResult/api';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  exampleUserListFailure,
  exampleUserListSuccess,
  type exampleUserListRequest,
} from './actions';
import { getExampleMembers } from './api';
import { countrySelector } from './selectors';

export function* ExampleFetchRequestedSaga({ gender }: ReturnType<typeof exampleUserListRequest>) {
  const country = yield* select(countrySelector);
  const { data } = yield* call(getExampleMembers, gender, country);
  yield* put(exampleUserListSuccess(searchResultResponseConverter(data)));
}

export function* WelcomeSaga() {
  yield* onLatest(ActionType.ExampleUserListRequest, ExampleFetchRequestedSaga, {
    failed: exampleUserListFailure,
  });
}
