import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchGeneralGiftsFailed,
  fetchGeneralGiftsSucceeded,
  type fetchGeneralGiftsRequested,
} from './actions';
import { fetchGifts, parseFetchGiftsResponse } from './api';

export function* fetchGiftsRequestedSaga({ giftType }: ReturnType<typeof fetchGeneralGiftsRequested>) {
  const gifts = parseFetchGiftsResponse(yield* call(fetchGifts, giftType));
  yield* put(fetchGeneralGiftsSucceeded(gifts, giftType));
}

export function* GiftModalSaga() {
  yield* onLatest(ActionType.FetchGeneralGiftsRequested, fetchGiftsRequestedSaga, {
    key: ({ giftType }) => giftType,
    failed: fetchGeneralGiftsFailed,
  });
}
