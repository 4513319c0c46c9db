import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchListMessageTemplateRequestFailed,
  fetchListMessageTemplateRequestSucceeded,
} from './actions';
import { fetchListMessageTemplate, parseListMessageTemplateSettingsResponse } from './api';

export function* FetchListMessageTemplateRequestedSaga() {
  const templates = parseListMessageTemplateSettingsResponse(yield* call(fetchListMessageTemplate));
  yield* put(fetchListMessageTemplateRequestSucceeded(templates));
}

export function* MessageTemplateSaga() {
  yield* onLatest(ActionType.FetchListMessageTemplateRequest, FetchListMessageTemplateRequestedSaga, {
    failed: fetchListMessageTemplateRequestFailed,
  });
}
