import { resetLike } from '@/features/like/actions';
import { completionSelector as hasLikedSelector } from '@/features/like/selectors';
import { resetLookAtMe } from '@/features/lookAtMe/actions';
import { completionSelector as hasSuperLikedSelector } from '@/features/lookAtMe/selectors';
import { dispatch, getState } from '@/store/instance';

let beginnings = 0;

/** How often members have gone on with the profile in front of them. */
export const beginningsSoFar = (): number => beginnings;

/**
 * After a like the profile turns to the next member: not under somebody who goes on with this one, be it while the
 * like is still on its way.
 */
export function stayHere(): void {
  beginnings += 1;
  if (hasLikedSelector(getState())) dispatch(resetLike());
  if (hasSuperLikedSelector(getState())) dispatch(resetLookAtMe());
}
