import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { testStore } from '@/store/testStore';

import { InputPassword } from './InputPassword';

const hint = 'Password must be at least 8 characters long.';
const mismatch = 'The new password did not match';

async function open() {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <InputPassword />
    </Provider>,
  );
  const type = async (field: RegExp, text: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText(field), text);
    // The rules are checked behind the keystroke.
    await act(async () => {});
  };
  return {
    type,
    fill: async (current: string, password: string, confirmation: string) => {
      await type(/current/, current);
      await type(/new password \(/, password);
      await type(/Repeat/, confirmation);
    },
    save: () => screen.getByRole('button', { name: 'Save' }),
    isSent: () => actionTypes().includes('UpdatePasswordRequest'),
  };
}

it('sends a password that keeps the rules', async () => {
  const { fill, save, isSent } = await open();
  expect(save()).toBeDisabled();
  await fill('12345678', '[new]-1_{@}', '[new]-1_{@}');
  expect(screen.queryByText(mismatch)).toBeNull();
  expect(save()).toBeEnabled();
  await fireEvent.press(save());
  expect(isSent()).toBe(true);
});

it.each([
  ['a short current password', '1234567', 'abcdefgh'],
  ['a blank', '12345678', 'abcd efgh'],
  ['a slash', '12345678', 'abcd/efgh'],
  ['Japanese letters', '12345678', 'あいうえおかきく'],
])('refuses %s', async (_, current, password) => {
  const { fill, save, isSent } = await open();
  await fill(current, password, password);
  await fireEvent.press(save());
  expect(isSent()).toBe(false);
  expect(save()).toBeDisabled();
});

it('gives the hint until the confirmation could be complete, then says what is wrong', async () => {
  const { type, save } = await open();
  expect(screen.getByText(hint)).toBeOnTheScreen();
  await type(/new password \(/, 'abcdefgh');
  await type(/Repeat/, 'abcdefg');
  expect(screen.getByText(hint)).toBeOnTheScreen();
  await type(/Repeat/, 'abcdefghi');
  expect(screen.getByText(mismatch)).toBeOnTheScreen();
  // Correcting the first of the two is as good as correcting the second.
  await type(/new password \(/, 'abcdefghi');
  expect(screen.queryByText(mismatch)).toBeNull();
  expect(save()).toBeEnabled();
  await type(/Repeat/, '');
  expect(screen.getByText(hint)).toBeOnTheScreen();
});
