/*
 * Shows a toast on the focused screen once a change of blocking is complete, and afterwards clears
 * the stored completion. The message and the step back both depend on the profile's isBlock, so
 * unblocking leaves the member's screen open.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { resetBlock } from '@/features/block/actions';
import { completionSelector } from '@/features/block/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Says that a member is blocked, and leaves their screen; or that they no longer are. */
export function BlockedToast({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isDone = useAppSelector(completionSelector) && isFocused;
  const isBlock = useAppSelector((state) => profileSelector(userId)(state)?.isBlock);
  const end = () => {
    dispatch(resetBlock());
    // Checks focus at this moment, not at the last render, and goes back only if there is a screen
    // to go back to.
    if (isBlock && navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
  return (
    <ToastWhenDone
      isDone={isDone}
      message={t(`profileDetail.${isBlock ? 'Blocked' : 'Unblocked'}`)}
      onCompletion={end}
    />
  );
}
