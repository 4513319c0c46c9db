import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { setGender } from '@/features/register/actions';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { Login } from './Login';
import { TestId } from './testId';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: jest.fn() }) }));

async function open() {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <Login />
    </Provider>,
  );
  const type = async (testId: string, text: string) => {
    await fireEvent.changeText(screen.getByTestId(testId), text);
    await act(async () => {});
  };
  return { store, actionTypes, type };
}

it('signs in by the button or the return key once the password is long enough', async () => {
  const { actionTypes, type } = await open();
  const submit = async () => {
    await fireEvent(screen.getByTestId(TestId.PasswordInput), 'submitEditing');
    await act(async () => {});
  };
  await type(TestId.EmailOrPhoneInput, ' ');
  await type(TestId.PasswordInput, '1234567');
  await submit();
  expect(screen.getByTestId(TestId.SubmitButton)).toBeDisabled();
  expect(actionTypes()).not.toContain('LoginRequested');

  await type(TestId.PasswordInput, '12345678');
  expect(screen.getByTestId(TestId.SubmitButton)).toBeEnabled();
  await submit();
  expect(actionTypes()).toContain('LoginRequested');
  expect(screen.getByTestId('DarkIndicator')).toBeOnTheScreen();
});

it.each([
  ['asks for the sex first', undefined, 'Welcome'],
  ['goes on with the sex that is known', Gender.Man, 'RegistrationStack'],
])('leads to a registration that %s', async (_, gender, route) => {
  const { store, type } = await open();
  if (gender) await act(async () => void store.dispatch(setGender(gender)));
  await type(TestId.EmailOrPhoneInput, 'a');
  await fireEvent.press(screen.getByTestId(TestId.RegisterCta));
  expect(navigateTo).toHaveBeenCalledWith(route);
  expect(store.getState().register.gender).toBe(gender ?? null);
});
