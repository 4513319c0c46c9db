import { InstantDatesSaga } from './instantDates/saga';
import { MeetUpListSaga } from './list/saga';
import { MastersSaga } from './masters/saga';
import { OffersSaga } from './offers/saga';
import { OwnPostSaga } from './ownPost/saga';

export function* MeetUpSaga() {
  yield* MeetUpListSaga();
  yield* OwnPostSaga();
  yield* InstantDatesSaga();
  yield* OffersSaga();
  yield* MastersSaga();
}
