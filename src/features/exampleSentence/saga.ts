import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { credentialsSelector } from '@/features/login/selectors';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchExampleSentencesFailed,
  fetchExampleSentencesSucceeded,
  type fetchExampleSentencesRequested,
} from './actions';
import { getExampleSentences, parseFetchExampleSentencesResponse } from './api';

type Fetch = ReturnType<typeof fetchExampleSentencesRequested>;

export function* FetchExampleSentencesRequestedSaga({ exampleSentenceKind: kind }: Fetch) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const response = yield* call(getExampleSentences, kind, member.token, member.country);
  const examples = parseFetchExampleSentencesResponse(response, kind);
  yield* put(examples ? fetchExampleSentencesSucceeded(examples) : fetchExampleSentencesFailed());
}

export function* ExampleSentenceFlowSaga(action: Fetch) {
  yield* FetchExampleSentencesRequestedSaga(action);
}

export function* ExampleSentenceSaga() {
  yield* onLatest(ActionType.FetchExampleSentencesRequest, ExampleSentenceFlowSaga, {
    failed: (error) => fetchExampleSentencesFailed(refusalOf(error)),
  });
}
