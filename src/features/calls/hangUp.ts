import { dispatch, getState } from '@/store/instance';

import { callsReset, endOfCallReason } from './actions';
import { isCallStartedSelector } from './selectors';

/** What each end button does: the session sees it and leaves the call. */
export function hangUp(): void {
  if (!isCallStartedSelector(getState())) dispatch(endOfCallReason('terminate_from_myself'));
  dispatch(callsReset({ withoutEndOfCall: true }));
}
