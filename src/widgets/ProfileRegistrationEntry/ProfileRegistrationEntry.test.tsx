import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { hideFriendInvitation, showFriendInvitation } from '@/features/friendInvitation/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { goToNextStep } from '@/features/profileRegistration/actions';
import { ProfileRegistrationSaga } from '@/features/profileRegistration/saga';
import { Step } from '@/features/profileRegistration/steps';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Call } from '@/store/testStore';

import { ProfileRegistrationEntry } from './ProfileRegistrationEntry';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const path = '/v1/users/initialize_profile_step';
const at = (step: number) => ({
  body: {
    result: true,
    message: null,
    profile_initialized: false,
    initialize_profile_step_for_app: step,
    initialize_profile_step_for_web: 0,
  },
});

it('leads a new member to their profile, also after the first word of it got lost', async () => {
  let isBroken = true;
  const broken = { status: 503, body: {} };
  const { callsTo, settle, store } = testStore([ProfileRegistrationSaga], {
    [`GET ${path}`]: () => (isBroken ? broken : at(0)),
    [`POST ${path}`]: ({ body }: Call) => (isBroken ? broken : at((body as { step: number }).step)),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(showFriendInvitation());
  const home = () => (
    <Provider store={store}>
      <ProfileRegistrationEntry />
    </Provider>
  );
  const comesBack = async () => {
    for (const isHere of [false, true]) {
      jest.mocked(useIsFocused).mockReturnValue(isHere);
      await screen.rerender(home());
    }
    await act(settle);
  };
  await render(home());
  await act(settle);
  isBroken = false;
  await comesBack();
  await comesBack();
  // The first answer got lost, the second one didn't.
  expect(callsTo(`GET ${path}`)).toHaveLength(2);
  isBroken = true;

  store.dispatch(hideFriendInvitation());
  await act(async () => void store.dispatch(goToNextStep(Step.PointPresent, true)));
  await act(settle);
  const begin = { name: 'Create my profile' };
  expect(screen.queryByRole('button', begin)).toBeNull();
  isBroken = false;
  await comesBack();
  await fireEvent.press(screen.getByRole('button', begin));
  await act(settle);
  expect(store.getState().profileRegistration.step).toBe(Step.ProfilePictureRegistration);
  await waitFor(() => expect(navigateTo).toHaveBeenCalledWith('ProfileRegistration'));
});
