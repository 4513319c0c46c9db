import { call, put, select } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { told } from '@/features/errorInterceptor/tellFailure';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchListMessageTemplateRequested,
  fetchListMessageTemplateRequestFailed,
  fetchListMessageTemplateRequestSucceeded,
  fetchMessageTemplateRequested,
  fetchMessageTemplateRequestFailed,
  fetchMessageTemplateRequestSucceeded,
  insertMessageTemplateRequestFailed,
  insertMessageTemplateRequestSucceeded,
  type insertMessageTemplateRequested,
} from './actions';
import {
  fetchListMessageTemplate,
  fetchMessageTemplate,
  parseListMessageTemplateSettingsResponse,
  parseMessageTemplateSettingsResponse,
  saveDefaultMessage,
  saveMessageTemplates,
} from './api';
import type { MessageTemplate, TemplateDraft } from './records';

export function* FetchMessageTemplateRequestedSaga() {
  const settings = parseMessageTemplateSettingsResponse(yield* call(fetchMessageTemplate));
  yield* put(fetchMessageTemplateRequestSucceeded(settings));
}

export function* FetchListMessageTemplateRequestedSaga() {
  const templates = parseListMessageTemplateSettingsResponse(yield* call(fetchListMessageTemplate));
  yield* put(fetchListMessageTemplateRequestSucceeded(templates));
  return templates;
}

/** Whether the service holds the list as it was sent; it gives new ones their ids. */
const holds = (held: readonly MessageTemplate[], sent: readonly TemplateDraft[]) =>
  sent.every(({ id, title, body, isAutoApplied }) =>
    held.some(
      (one) =>
        one.title === title &&
        one.body === body &&
        one.isAutoApplied === isAutoApplied &&
        (id === null ? !sent.some((other) => other.id === one.id) : one.id === id),
    ),
  );

/** A new template that is sent twice stays twice, for good: the list goes last, and is looked at when in doubt. */
export function* InsertMessageTemplateRequestedSaga({
  messageTemplates,
  defaultMessage,
  shouldInsertMessage,
}: ReturnType<typeof insertMessageTemplateRequested>) {
  // An earlier try may have worked after all.
  const isUnsure = yield* select(({ messageTemplate }) => messageTemplate.isStale);
  requireSuccess(yield* call(saveDefaultMessage, defaultMessage, shouldInsertMessage));
  try {
    if (!isUnsure || !holds(yield* FetchListMessageTemplateRequestedSaga(), messageTemplates)) {
      requireSuccess(yield* call(saveMessageTemplates, messageTemplates));
    }
  } catch (error) {
    if (!isUnclear(error)) throw error;
    if (!holds(yield* FetchListMessageTemplateRequestedSaga(), messageTemplates)) throw error;
  }
  yield* put(insertMessageTemplateRequestSucceeded());
  // Rooms and forms begin with them, and the next save sends the whole list again.
  yield* put(fetchMessageTemplateRequested());
  yield* put(fetchListMessageTemplateRequested());
}

export function* MessageTemplateSaga() {
  yield* onLatest(ActionType.FetchMessageTemplateRequest, FetchMessageTemplateRequestedSaga, {
    failed: fetchMessageTemplateRequestFailed,
  });
  yield* onLatest(ActionType.FetchListMessageTemplateRequest, FetchListMessageTemplateRequestedSaga, {
    failed: fetchListMessageTemplateRequestFailed,
  });
  yield* onFirst(ActionType.InsertMessageTemplateRequest, InsertMessageTemplateRequestedSaga, {
    failed: told(insertMessageTemplateRequestFailed),
  });
}
