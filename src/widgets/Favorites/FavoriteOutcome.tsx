/*
 * Renders a toast and a dark loading indicator for one member's screen, both driven by the store.
 * The toast is tied to a completed change whose target is `userId`, the indicator to a running
 * one.
 */
import { useIsFocused } from '@react-navigation/native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { completionSelector, requestingSelector } from '@/features/favorite/selectors';
import { requestingFolderSelector } from '@/features/favoriteFolder/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { NewsToast } from '@/widgets/NewsToast/NewsToast';

/** Shows on a member's screen that they are being added to the favorites or removed, and that it is done. */
export function FavoriteOutcome({ userId }: { userId: number }) {
  const isFocused = useIsFocused();
  const isChanging = useAppSelector(requestingSelector)?.targetUserId === userId;
  // The folder flag names no member, so a folder request counts here whoever it is for.
  // `isFocused` below keeps the indicator off a screen that isn't in front.
  const isBusy = useAppSelector(requestingFolderSelector) || isChanging;
  // The toast's wording follows this flag, not the kind of change that was completed.
  const isFavorite = useAppSelector((state) => profileSelector(userId)(state)?.isFavorite);
  return (
    <>
      <NewsToast
        selector={(state) => completionSelector(state)?.targetUserId === userId}
        message={t(isFavorite ? 'profileDetail.AddedToFavorite' : 'profileDetail.RemovedFavorite')}
      />
      <DarkIndicator loading={isFocused && isBusy} />
    </>
  );
}
