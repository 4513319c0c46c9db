import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { changeBegContentFormVisible } from '@/features/live/actions';
import { testStore } from '@/store/testStore';

import { BegContentForm } from './BegContentForm';

it('the answer to the last wish never replaces the next one while it is being written', async () => {
  const { store } = testStore([]);
  const view = (wish?: string) => (
    <Provider store={store}>
      <BegContentForm defaultValue={wish} onSubmit={jest.fn()} />
    </Provider>
  );
  const { rerender } = await render(view());
  const show = (isOpen: boolean) => act(async () => void store.dispatch(changeBegContentFormVisible(isOpen)));
  await show(true);
  await fireEvent.changeText(screen.getByLabelText('Your wish'), 'A song');
  await rerender(view('A rose'));
  expect(screen.getByDisplayValue('A song')).toBeTruthy();
  await show(false);
  await rerender(view('A dance'));
  await show(true);
  expect(screen.getByDisplayValue('A dance')).toBeTruthy();
});
