/*
 * Follows the blocking of one member through the store and shows it on that member's screen: an
 * indicator while the request runs, a toast when it is done. Only a request or completion for this
 * userId counts, and only the focused screen shows anything.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { resetBlock } from '@/features/block/actions';
import { completionSelector, requestingSelector } from '@/features/block/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * Shows on a member's screen that they are being blocked, and leaves it when that is done; or that they no longer are.
 */
export function BlockOutcome({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isBusy = useAppSelector(requestingSelector)?.targetUserId === userId;
  const isDone = useAppSelector(completionSelector)?.targetUserId === userId;
  // Picks the message and decides about leaving; without a profile it is undefined and counts as
  // not blocked.
  const isBlock = useAppSelector((state) => profileSelector(userId)(state)?.isBlock);
  const end = () => {
    // Clears the finished state, so the same completion isn't told again.
    dispatch(resetBlock());
    // Focus is asked anew here, since the member may have moved on while the toast stood; going
    // back would then close another screen.
    if (isBlock && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
  return (
    <>
      <ToastWhenDone
        isDone={isDone && isFocused}
        message={t(`profileDetail.${isBlock ? 'Blocked' : 'Unblocked'}`)}
        onCompletion={end}
      />
      <DarkIndicator loading={isBusy && isFocused} />
    </>
  );
}
