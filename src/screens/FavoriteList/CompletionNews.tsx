import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { resetFavorite } from '@/features/favorite/actions';
import { completionSelector } from '@/features/favorite/selectors';
import { resetFavoriteFolderCompletion } from '@/features/favoriteFolder/actions';
import {
  createFolderCompletionSelector,
  deleteFolderCompletionSelector,
  moveFolderCompletionSelector,
  renameFolderCompletionSelector,
} from '@/features/favoriteFolder/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const news = [
  { isDone: createFolderCompletionSelector, key: 'favoriteFolder.newFolder.Done' },
  { isDone: renameFolderCompletionSelector, key: 'favoriteFolder.renameFolder.Done' },
  { isDone: deleteFolderCompletionSelector, key: 'favoriteFolder.deleteFolder.Done' },
  { isDone: moveFolderCompletionSelector, key: 'favoriteFolder.moveFolder.Done' },
  { isDone: completionSelector, key: 'profileDetail.RemovedFavorite', clear: resetFavorite },
] as const;

/** Says what has just been done to the folders or the members in them, one after the other. */
export function CompletionNews() {
  const dispatch = useAppDispatch();
  const latest = useAppSelector((state) => news.find(({ isDone }) => isDone(state)));
  if (!latest) return null;
  const clear = 'clear' in latest ? latest.clear : resetFavoriteFolderCompletion;
  return (
    <CompletionToast
      key={latest.key}
      icon={check}
      message={t(latest.key)}
      onCompletion={() => dispatch(clear())}
    />
  );
}
