import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import {
  createFavoriteFolderRequest,
  favoriteFolderListRequest,
  updateFavoriteFolderInfoRequest,
} from './actions';
import { FavoriteFolderSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

it('shows a new folder and a new name, also if the folders can’t be looked at afterwards', async () => {
  let isDown = false;
  const { store, settle } = testStore([FavoriteFolderSaga], {
    'GET /v1/users/favorite_folders': () =>
      isDown
        ? { status: 503, body: {} }
        : { body: { result: true, message: '', contents: [{ id: 1, name: 'Favorites' }] } },
    'POST /v1/users/favorite_folders/create': {
      body: { result: true, message: '', content: { id: 2, name: 'New' } },
    },
    'POST /v1/users/favorite_folders/update': { body: { result: true, message: '' } },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(favoriteFolderListRequest());
  await settle();
  isDown = true;
  store.dispatch(createFavoriteFolderRequest('New', () => {}));
  await settle();
  store.dispatch(updateFavoriteFolderInfoRequest('Old friends', 1, () => {}));
  await settle();
  expect(jest.mocked(showAlert).mock.calls).toEqual([]);
  expect(store.getState().favoriteFolder.favoriteFolders?.map(({ name }) => name)).toEqual([
    'Old friends',
    'New',
  ]);
});

it('shows the folders anew after a change of which nobody could tell whether it worked', async () => {
  const folders = [{ id: 1, name: 'Favorites' }];
  let fails = 0;
  const { store, settle } = testStore([FavoriteFolderSaga], {
    'GET /v1/users/favorite_folders': () =>
      fails-- > 0
        ? { status: 503, body: {} }
        : { body: { result: true, message: '', contents: structuredClone(folders) } },
    'POST /v1/users/favorite_folders/create': () => {
      folders.push({ id: 2, name: 'New' });
      return { status: 504, body: '' };
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(favoriteFolderListRequest());
  await settle();
  fails = 1;
  store.dispatch(createFavoriteFolderRequest('New'));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(store.getState().favoriteFolder.favoriteFolders).toEqual(folders);
});
