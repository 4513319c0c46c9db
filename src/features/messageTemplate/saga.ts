import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchListMessageTemplateRequestFailed,
  fetchListMessageTemplateRequestSucceeded,
  fetchMessageTemplateRequestFailed,
  fetchMessageTemplateRequestSucceeded,
} from './actions';
import {
  fetchListMessageTemplate,
  fetchMessageTemplate,
  parseListMessageTemplateSettingsResponse,
  parseMessageTemplateSettingsResponse,
} from './api';

export function* FetchMessageTemplateRequestedSaga() {
  const settings = parseMessageTemplateSettingsResponse(yield* call(fetchMessageTemplate));
  yield* put(fetchMessageTemplateRequestSucceeded(settings));
}

export function* FetchListMessageTemplateRequestedSaga() {
  const templates = parseListMessageTemplateSettingsResponse(yield* call(fetchListMessageTemplate));
  yield* put(fetchListMessageTemplateRequestSucceeded(templates));
}

export function* MessageTemplateSaga() {
  yield* onLatest(ActionType.FetchMessageTemplateRequest, FetchMessageTemplateRequestedSaga, {
    failed: fetchMessageTemplateRequestFailed,
  });
  yield* onLatest(ActionType.FetchListMessageTemplateRequest, FetchListMessageTemplateRequestedSaga, {
    failed: fetchListMessageTemplateRequestFailed,
  });
}
