import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { RawCameraType } from '@/features/profileDetail/rawCameraType';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import { RawMediaWarning } from './RawMediaWarning';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

it.each([
  [RawCameraType.Image, 'See the photo', 'Unedited photo'],
  [RawCameraType.Video, 'See the video', 'Unedited video'],
])('offers a paying member the plan for what was pressed: %s', async (type, button, title) => {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ normalChargingMember: true } as MyProfile));
  await render(
    <Provider store={store}>
      <RawMediaWarning userId={2} type={type} rawMediaId={3} isOpening={false} onOpened={() => {}} />
    </Provider>,
  );
  await fireEvent.press(screen.getByText(button));
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe(title);
});
