/*
 * Plays a race against an answer that is held back: a folder's name is sent off, the dialog is
 * cancelled and opened anew, and only then does the answer arrive. The saga and a store take part
 * and just the answer is scripted, so the check covers the way from the press to the callback.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { FavoriteFolderSaga } from '@/features/favoriteFolder/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { FavoriteFolderDialog, FavoriteFolderDialogVisibleType } from './FavoriteFolderDialog';

const { Create, Hidden } = FavoriteFolderDialogVisibleType;

it('a late answer leaves the dialog open that was opened since', async () => {
  // Replaced as soon as the promise below is built, since its executor runs at once. Calling it
  // lets the request finish.
  let answer = () => {};
  const { store, settle } = testStore([FavoriteFolderSaga], {
    'POST /v1/users/favorite_folders/create': new Promise((resolve) => {
      answer = () => resolve({ body: { result: true, content: { id: 5, name: 'Hikers' } } });
    }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const created = jest.fn();
  // `Host` puts its setter out here on each render, so that the test can reopen the dialog as a
  // parent would.
  let open = () => {};
  function Host() {
    const [type, setType] = useState<FavoriteFolderDialogVisibleType>(Create);
    open = () => setType(Create);
    return (
      <FavoriteFolderDialog visibleType={type} onClose={() => setType(Hidden)} onCreateCallback={created} />
    );
  }
  await render(
    <Provider store={store}>
      <Host />
    </Provider>,
  );
  const type = (name: string) => fireEvent.changeText(screen.getByLabelText('Name of the new folder'), name);
  await type('Hikers');
  await fireEvent.press(screen.getByText('Create'));
  await fireEvent.press(screen.getByText('Cancel'));
  await act(async () => open());
  await type('Cooks');
  answer();
  await act(settle);
  expect(screen.getByDisplayValue('Cooks')).toBeTruthy();
  expect(created).not.toHaveBeenCalled();
});
