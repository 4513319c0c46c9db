import { Operator } from '@/features/favorite/actions';
import { completionSelector } from '@/features/favorite/selectors';
import {
  createFolderCompletionSelector,
  deleteFolderCompletionSelector,
  moveFolderCompletionSelector,
  renameFolderCompletionSelector,
} from '@/features/favoriteFolder/selectors';
import { completionSelector as superLikeCompletionSelector } from '@/features/lookAtMe/selectors';
import type { RootState } from '@/store/rootReducer';

/** What can be done on the favorites' screen, and the text that says it has been. */
export const news = {
  'favoriteFolder.newFolder.Done': createFolderCompletionSelector,
  'favoriteFolder.renameFolder.Done': renameFolderCompletionSelector,
  'favoriteFolder.deleteFolder.Done': deleteFolderCompletionSelector,
  'favoriteFolder.moveFolder.Done': moveFolderCompletionSelector,
  'profileDetail.RemovedFavorite': (state: RootState) =>
    completionSelector(state)?.operator === Operator.Remove,
  'profileDetail.lookAtMeForm.SendingCompleted': superLikeCompletionSelector,
};
