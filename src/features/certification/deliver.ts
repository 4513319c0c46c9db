import type { AxiosResponse } from 'axios';
import { call } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { requireStatus, requireSuccess } from '@/api/reply';

import { isWaiting } from './review';

/**
 * Sends documents, once. Without a clear answer they may have arrived all the same: then the service, asked for the
 * status, has them under review.
 */
export function* deliver(send: () => Promise<AxiosResponse<unknown>>, askForStatus: () => Promise<string>) {
  try {
    const reply = yield* call(send);
    requireStatus(201, reply);
    requireSuccess(reply);
  } catch (error) {
    if (!isUnclear(error) || !isWaiting(yield* call(askForStatus))) throw error;
  }
}
