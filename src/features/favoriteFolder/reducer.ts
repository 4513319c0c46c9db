import type { UnknownAction } from 'redux';

import { ActionType, type FavoriteFolderAction } from './actions';
import type { FavoriteFolder } from './records';

/** Absent until the operation has succeeded; at most one of them is there. */
interface Completions {
  createFolderCompletion?: true;
  renameFolderCompletion?: true;
  deleteFolderCompletion?: true;
  moveFolderCompletion?: true;
}

/** The member's folders for favorites, and how the latest change of them went. */
export interface FavoriteFolderState extends Completions {
  /** Absent until they have been fetched. */
  favoriteFolders?: readonly FavoriteFolder[];
  requestingFolder?: boolean;
  /** The folders could not be fetched. */
  failed?: boolean;
}

const initialState: FavoriteFolderState = {};

/** What stays when the news of the latest change are over. */
const withoutNews = ({ favoriteFolders, requestingFolder, failed }: FavoriteFolderState) => ({
  favoriteFolders,
  requestingFolder,
  failed,
});

export function favoriteFolderReducer(state = initialState, unknown: UnknownAction): FavoriteFolderState {
  const action = unknown as FavoriteFolderAction;
  const done = (completion: Completions) => ({ ...state, requestingFolder: false, ...completion });
  switch (action.type) {
    case ActionType.FavoriteFolderListRequest:
      return { ...state, requestingFolder: true, failed: false };
    case ActionType.UpdateFavoriteFolderRequest:
    case ActionType.CreateFavoriteFolderRequest:
    case ActionType.UpdateFavoriteFolderInfoRequest:
    case ActionType.RemoveFavoriteFolderRequest:
      return { ...withoutNews(state), requestingFolder: true };
    case ActionType.FavoriteFolderListSuccess:
      return { ...state, requestingFolder: false, favoriteFolders: action.favoriteFolders };
    case ActionType.UpdateFavoriteFolderSuccess:
      return done({ moveFolderCompletion: true });
    case ActionType.CreateFavoriteFolderSuccess:
      return {
        ...done({ createFolderCompletion: true }),
        favoriteFolders: state.favoriteFolders && [
          ...state.favoriteFolders.filter(({ id }) => id !== action.folder.id),
          action.folder,
        ],
      };
    case ActionType.UpdateFavoriteFolderInfoSuccess:
      return {
        ...done({ renameFolderCompletion: true }),
        favoriteFolders: state.favoriteFolders?.map((old) =>
          old.id === action.folder.id ? action.folder : old,
        ),
      };
    case ActionType.RemoveFavoriteFolderSuccess:
      return {
        ...done({ deleteFolderCompletion: true }),
        favoriteFolders: state.favoriteFolders?.filter(({ id }) => id !== action.targetFolderId),
      };
    case ActionType.FavoriteFolderListFailure:
      return { ...withoutNews(state), requestingFolder: false, failed: true };
    case ActionType.UpdateFavoriteFolderFailure:
    case ActionType.CreateFavoriteFolderFailure:
    case ActionType.UpdateFavoriteFolderInfoFailure:
    case ActionType.RemoveFavoriteFolderFailure:
      return { ...withoutNews(state), requestingFolder: false };
    default:
      return state;
  }
}
