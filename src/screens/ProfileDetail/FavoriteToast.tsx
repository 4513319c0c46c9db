import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { completionSelector } from '@/features/favorite/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/** Says once what became of the wish to keep a member, or to keep them no longer. */
export function FavoriteToast({ userId }: { userId: number }) {
  const isDone = useAppSelector(completionSelector);
  const isFavorite = useAppSelector((state) => profileSelector(userId)(state)?.isFavorite);
  return isDone ? (
    <CompletionToast
      key={String(isFavorite)}
      icon={check}
      message={t(`profileDetail.${isFavorite ? 'AddedToFavorite' : 'RemovedFavorite'}`)}
    />
  ) : null;
}
