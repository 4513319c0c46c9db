import type { UnknownAction } from 'redux';

import { ActionType as FolderActionType, type FavoriteFolderAction } from '@/features/favoriteFolder/actions';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type FavoriteListAction } from './actions';
import { FavoriteFolderOrder } from './order';
import type { Favorite } from './records';

export interface FolderState extends Paged, Paging {
  favoriteList: readonly (readonly Favorite[])[];
  order: FavoriteFolderOrder;
}

/** The members in each folder, while the favorites are open. The folders themselves are in `favoriteFolder`. */
export interface FavoriteListState {
  /** The folder that the member looks at; 0 before any was shown. */
  currentFolderId: number;
  /** By the folder's id. One that was never opened has none. */
  dataSet: Readonly<Record<string, FolderState>>;
}

export const initialFolderState: FolderState = {
  ...unasked,
  favoriteList: [],
  order: FavoriteFolderOrder.DESC,
};
const initialState: FavoriteListState = { currentFolderId: 0, dataSet: {} };
const list = pagedList(initialFolderState, 'favoriteList');

type Change = (folder: FolderState) => FolderState;

const inFolder = (state: FavoriteListState, id: number, change: Change): FavoriteListState => ({
  ...state,
  dataSet: { ...state.dataSet, [id]: change(state.dataSet[id] ?? initialFolderState) },
});

/** What changes nothing draws nothing anew. */
function inEveryFolder(state: FavoriteListState, change: Change): FavoriteListState {
  const folders = Object.entries(state.dataSet);
  const changed = folders.map(([id, folder]) => [id, change(folder)] as const);
  const isSame = changed.every(([, folder], index) => folder === folders[index]?.[1]);
  return isSame ? state : { ...state, dataSet: Object.fromEntries(changed) };
}

/** A folder without a page yet shows the member once it is fetched. */
function moved(state: FavoriteListState, userId: number, folderId: number): FavoriteListState {
  const rows = Object.values(state.dataSet).flatMap(({ favoriteList }) => favoriteList.flat());
  const row = rows.find((one) => one.userId === userId);
  if (!row) return state;
  const without = inEveryFolder(state, (folder) =>
    folder.favoriteList.flat().includes(row) ? list.removed(folder, userId) : folder,
  );
  if (!without.dataSet[folderId]?.favoriteList.length) return without;
  return inFolder(without, folderId, (folder) => {
    const [first = [], ...others] = folder.favoriteList;
    return { ...folder, favoriteList: [[row, ...first], ...others] };
  });
}

export function favoriteListReducer(state = initialState, unknown: UnknownAction): FavoriteListState {
  const action = unknown as FavoriteListAction | FavoriteFolderAction;
  switch (action.type) {
    case ActionType.FavoriteListRequested:
      return inFolder(state, action.targetFolderId, list.asked);
    case ActionType.RefreshFavoriteList:
      return inFolder(state, action.targetFolderId, list.askedAnew);
    case ActionType.FavoriteListReceived:
      return inFolder(state, action.targetFolderId, (folder) =>
        // Only now: until then, and after a failure, the rows stand as they were sorted.
        list.arrived(folder.refreshing ? { ...folder, order: FavoriteFolderOrder.DESC } : folder, {
          rows: action.favoriteList,
          sent: action.sent,
          pageSize: action.displayCount,
        }),
      );
    case ActionType.FavoriteListRequestFailed:
      return inFolder(state, action.targetFolderId, list.failed);
    case ActionType.UpdateFavoriteItem:
      return inEveryFolder(state, (folder) =>
        list.patched(folder, action.userId, action.updateProfileParams),
      );
    case ActionType.DeleteFavoriteItem:
      return inEveryFolder(state, (folder) => list.removed(folder, action.userId));
    case ActionType.MoveFavoriteItem:
      return moved(state, action.userId, action.folderId);
    case ActionType.UpdateCurrentFavoriteFolderId:
      return { ...state, currentFolderId: action.id };
    case ActionType.UpdateFavoriteFolderOrder:
      return inFolder(state, state.currentFolderId, () => ({ ...initialFolderState, order: action.order }));
    case FolderActionType.UpdateFavoriteFolderFailure:
    case FolderActionType.RemoveFavoriteFolderSuccess:
      // Only the service knows now who is in which folder.
      return inEveryFolder(state, ({ order }) => ({ ...initialFolderState, order }));
    case ActionType.ResetFavoriteList:
      return initialState;
    default:
      return state;
  }
}
