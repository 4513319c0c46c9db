/*
 * Lists, creates, renames and deletes the favourite folders of the calling member. Each call
 * passes me.id to world.favorites, which holds the folders.
 */
import { memberCall } from '../../core/call.ts';
import type { Fields } from '../../core/fields.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';

const path = '/v1/users/favorite_folders';

/**
 * Runs as an argument of createFolder and renameFolder, so an empty name is refused before the
 * store is touched.
 */
function folderName(body: Fields): string {
  const name = body.text('name');
  if (name === '') throw new Refusal('missing', errorCode.lackRequestParam);
  return name;
}

const readFolders = memberCall('GET', path, 'query', ({ me, world }) =>
  ok({ result: true, message: '', contents: world.favorites.folders(me.id) }),
);

const createFolder = memberCall('POST', `${path}/create`, 'query', ({ me, world, body }) =>
  ok({ result: true, message: '', content: world.favorites.createFolder(me.id, folderName(body)) }),
);

const renameFolder = memberCall('POST', `${path}/update`, 'query', ({ me, world, body }) => {
  // A missing folder id reaches the store as 0, here and when deleting.
  world.favorites.renameFolder(me.id, body.number('target_folder_id') ?? 0, folderName(body));
  return done();
});

const deleteFolder = memberCall('POST', `${path}/delete`, 'query', ({ me, world, body }) => {
  world.favorites.deleteFolder(me.id, body.number('target_folder_id') ?? 0);
  return done();
});

export const folderCalls = [readFolders, createFolder, renameFolder, deleteFolder];
