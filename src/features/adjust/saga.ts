/*
 * Starts attribution first, then ends only when `checkAppTrackable` is through.
 */
import { call } from 'typed-redux-saga';

import { checkAppTrackable } from '@/features/register/appTracking';
import { attribution } from '@/platform/attribution/attribution';

export function* AdjustSaga() {
  attribution.start();
  yield* call(checkAppTrackable);
}
