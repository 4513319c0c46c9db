import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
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
  const reply = yield* call(getExampleSentences, kind);
  yield* put(fetchExampleSentencesSucceeded(parseFetchExampleSentencesResponse(reply, kind)));
}

export function* ExampleSentenceFlowSaga(action: Fetch) {
  yield* FetchExampleSentencesRequestedSaga(action);
}

export function* ExampleSentenceSaga() {
  yield* onLatest(ActionType.FetchExampleSentencesRequest, ExampleSentenceFlowSaga, {
    failed: (error) => fetchExampleSentencesFailed(refusalOf(error)),
  });
}
