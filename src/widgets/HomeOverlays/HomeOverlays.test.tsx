import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { ProfileRegistrationSaga } from '@/features/profileRegistration/saga';
import { visibleCheckAppTrackingModal } from '@/features/register/actions';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { pressBeside } from '@/testing/pressBeside';

import { HomeOverlays } from './HomeOverlays';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/permissions/permissions', () => ({
  permissions: { request: async () => Promise.reject(new Error('No such question')) },
}));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true, useFocusEffect: jest.fn() }));

const passTime = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('leads a new member from sign-up to the profile, one step after another', async () => {
  let step = 0;
  const reply = () => ({
    body: {
      result: true,
      message: null,
      profile_initialized: false,
      initialize_profile_step_for_app: step,
      initialize_profile_step_for_web: 0,
    },
  });
  const route = '/v1/users/initialize_profile_step';
  const { store } = testStore([ProfileRegistrationSaga], {
    [`GET ${route}`]: reply,
    [`POST ${route}`]: ({ body }) => {
      ({ step } = body as { step: number });
      return reply();
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(visibleCheckAppTrackingModal(true));
  await render(
    <Provider store={store}>
      <HomeOverlays />
    </Provider>,
  );
  const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

  await passTime();
  const update = { isForceUpdate: true } as ForegroundValidateSuccess;
  await act(async () => void store.dispatch(foregroundValidateSucceeded(update)));
  expect(buttons()).toEqual(['Next']);
  await press('Next');
  await passTime();
  expect(buttons()).toEqual(['Update']);
  await act(
    async () => void store.dispatch(foregroundValidateSucceeded({ ...update, isForceUpdate: false })),
  );
  await passTime();
  await press('No, I wasn’t invited');
  expect(step).toBe(0);
  await passTime();
  expect(step).toBe(1);
  // The day's bonus has waited behind the present, and is seen before the registration.
  const loginBonus = { result: true, imageUrl: { uri: 'https://quorel.example/bonus.png' } };
  await act(
    async () =>
      void store.dispatch(foregroundValidateSucceeded({ ...update, isForceUpdate: false, loginBonus })),
  );
  await fireEvent.press(screen.getByText('Create my profile'));
  await passTime();
  expect(step).toBe(2);
  expect(screen.getByLabelText('Login bonus')).toBeTruthy();
  expect(navigateTo).not.toHaveBeenCalled();
  await pressBeside();
  await passTime();
  expect(navigateTo).toHaveBeenCalledWith('ProfileRegistration');
  expect(buttons()).toEqual([]);
});
