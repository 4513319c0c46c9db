/*
 * Turns the outcome of following or unfollowing, which is kept in the store, into a toast. The
 * store holds one outcome for all screens, so it is matched against the caster and the focus
 * before it is shown, and cleared once the toast is done.
 */
import { useIsFocused } from '@react-navigation/native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { resetFollowUnfollowLiveCastState } from '@/features/liveCastNotify/actions';
import {
  changedUserIdSelector,
  followLiveCastSucceededSelector,
  unfollowLiveCastSucceededSelector,
} from '@/features/liveCastNotify/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Says on the screen in front that the member now hears of a caster's lives, or no longer does; `userId` is hers. */
export function FollowOutcome({ userId }: { userId?: number }) {
  const dispatch = useAppDispatch();
  const changed = useAppSelector(changedUserIdSelector);
  // Without a userId every change counts. With 7 given and 9 changed, neither toast is due.
  const isHers = userId === undefined || userId === changed;
  const isFollowed = useAppSelector(followLiveCastSucceededSelector) === true && isHers;
  const isLetGo = useAppSelector(unfollowLiveCastSucceededSelector) === true && isHers;
  // Without this reset the success would stay in the store and count as done again for the next
  // screen that looks.
  const forget = () => dispatch(resetFollowUnfollowLiveCastState());
  // The last hook comes before the return, so the number of hooks stays the same whether or not
  // the screen is in front.
  if (!useIsFocused()) return null;
  return (
    <>
      <ToastWhenDone
        isDone={isFollowed}
        message={t('liveRanking.livecastNotificationAlert.Followed')}
        onCompletion={forget}
      />
      <ToastWhenDone
        isDone={isLetGo}
        message={t('liveRanking.livecastNotificationAlert.Unfollowed')}
        onCompletion={forget}
      />
    </>
  );
}
