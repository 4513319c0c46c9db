import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { saveCountryRequested } from '@/features/welcome/actions';
import { showAlert } from '@/platform/alert/alert';
import type { PermissionKind, PermissionStatus } from '@/platform/permissions/contract';
import { permissions } from '@/platform/permissions/permissions';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { PreLiveExplanation } from './PreLiveExplanation';

let mockRoute: string;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions/permissions', () => ({ permissions: { request: jest.fn() } }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigationRef', () => ({ currentRouteName: () => mockRoute }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), goBackFrom: jest.fn() }));

async function open(facts: Partial<MyProfile>, country = 'JP') {
  const { store } = testStore([]);
  const me = { userId: 7, name: 'Aoi', age: 27, city: 'Tokyo', gender: Gender.Woman, cash: 40, ...facts };
  store.dispatch(fetchMyProfileSuccess(me as MyProfile));
  store.dispatch(saveCountryRequested({ country_code: country } as never));
  mockRoute = 'PreLiveExplanation';
  await render(
    <Provider store={store}>
      <PreLiveExplanation />
    </Provider>,
  );
}
async function start(answers: Partial<Record<PermissionKind, PermissionStatus>> = {}) {
  jest.mocked(permissions.request).mockImplementation(async (kind) => answers[kind] ?? 'granted');
  await act(async () => fireEvent.press(screen.getByText('Go live')));
}
const prompt = () => screen.queryByText('First, your age check');

it('opens the room of a woman whose camera and microphone may be used, while she waits for it', async () => {
  await open({ ageConfirmedAt: '2026' });
  await start({ microphone: 'denied' });
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(navigateTo).not.toHaveBeenCalled();

  const pressed = start();
  mockRoute = 'MainUserProfile';
  await pressed;
  expect(navigateTo).not.toHaveBeenCalled();

  mockRoute = 'PreLiveExplanation';
  await start();
  const room = { userId: 7, userName: 'Aoi', city: 'Tokyo', age: 27 };
  expect(jest.mocked(navigateTo).mock.lastCall).toEqual(['Live', room]);
});

it('sends her to the age check first', async () => {
  await open({ ageConfirmedAt: null }, 'ID');
  await start({ camera: 'denied' });
  expect(prompt()).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
  await start();
  expect(prompt()).toBeTruthy();
  await fireEvent.press(screen.getByText('Start the age check'));
  expect(goBackFrom).toHaveBeenCalledWith('PreLiveExplanation');
  expect(jest.mocked(navigateTo).mock.lastCall).toEqual(['AgeCertificationNavigator']);
});

it('offers no start outside Japan', async () => {
  await open({ ageConfirmedAt: '2026' }, 'ID');
  expect(screen.getByText('40')).toBeTruthy();
  expect(screen.queryByText('Go live')).toBeNull();
});
