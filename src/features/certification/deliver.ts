import type { AxiosResponse } from 'axios';
import { call } from 'typed-redux-saga';

import { requireStatus, requireSuccess } from '@/api/reply';
import { ReviewStatus } from '@/api/reviewStatus';
import { makeSure } from '@/features/errorInterceptor/makeSure';

import { isWaiting } from './review';

/** Sends documents, once. Those that have arrived are under review, or through it already. */
export function* deliver(send: () => Promise<AxiosResponse<unknown>>, askForStatus: () => Promise<string>) {
  yield* makeSure<true>(
    function* () {
      const reply = yield* call(send);
      requireStatus(201, reply);
      return requireSuccess(reply);
    },
    function* () {
      const status = yield* call(askForStatus);
      return isWaiting(status) || status === ReviewStatus.Accepted || undefined;
    },
    { isOnce: true },
  );
}
