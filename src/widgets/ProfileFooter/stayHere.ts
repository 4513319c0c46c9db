import { resetLike } from '@/features/like/actions';
import { completionSelector as hasLikedSelector } from '@/features/like/selectors';
import { resetLookAtMe } from '@/features/lookAtMe/actions';
import { completionSelector as hasSuperLikedSelector } from '@/features/lookAtMe/selectors';
import { dispatch, getState } from '@/store/instance';

/** After a like the profile turns to the next member: not under somebody who goes on with this one. */
export function stayHere(): void {
  if (hasLikedSelector(getState())) dispatch(resetLike());
  if (hasSuperLikedSelector(getState())) dispatch(resetLookAtMe());
}
