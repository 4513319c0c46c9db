import { z } from 'zod';

import { record, requireRows } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { FavoriteFolderSchema, type FavoriteFolder } from './records';

const path = '/v1/users/favorite_folders';

export const getFavoriteFolders = () => memberRequest({ path, quiet: true });

/** Whoever has no folders may get none told. */
export const parsedFavoriteFoldersResponse = (reply: Reply): FavoriteFolder[] =>
  requireRows(FavoriteFolderSchema, bodyOf(reply).contents ?? []).rows;

export const postCreateFolder = (name: string) =>
  memberRequest({ path: `${path}/create`, multipart: { name }, quiet: true });

const CreatedFolderSchema = record('CreatedFolder', () =>
  z.object({ content: FavoriteFolderSchema.schema() }),
);
export const parseCreateFolderSuccessResponse = (reply: Reply): FavoriteFolder =>
  parseReply(reply, CreatedFolderSchema).content;

export const postRenameFolder = (name: string, folderId: number) =>
  memberRequest({ path: `${path}/update`, multipart: { name, target_folder_id: folderId }, quiet: true });

export const postDeleteFolder = (folderId: number) =>
  memberRequest({ path: `${path}/delete`, multipart: { target_folder_id: folderId }, quiet: true });

export const postMoveFavorite = (userId: number, folderId: number) =>
  memberRequest({
    path: '/v1/users/outcomming/favorites/update_folder',
    multipart: { target_user_id: userId, target_folder_id: folderId },
    quiet: true,
  });
