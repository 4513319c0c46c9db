import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { navigationRef } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';

import { MemberSockets } from '../MemberSockets';
import { RecordingCaptured } from './RecordingCaptured';

let mockIsRecorded = true;
jest.mock('./useCallsWebSocket', () => ({ useCallsWebSocket: () => undefined }));
jest.mock('@/platform/screenshots/screenshots', () => ({ onScreenshot: () => () => undefined }));
jest.mock('@/platform/recording/recording', () => ({ useIsRecorded: () => mockIsRecorded }));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy(
    {},
    { get: (_, name) => (name === 'RECORDING_PHONE_PREFIX' ? '060' : 'https://quorel.example/api') },
  ),
}));

it.each([
  ['covers what a member sees while it is recorded', true, '08012345678', 1],
  ['covers it for members without a number', true, undefined, 1],
  ['leaves the service’s own phones alone', true, '06012345678', 0],
  ['leaves the screen free otherwise', false, '08012345678', 0],
])('%s', async (_, isRecorded, mobilePhone, covers) => {
  mockIsRecorded = isRecorded;
  const { store } = testStore([]);
  await render(
    <Provider store={store}>
      <MemberSockets />
    </Provider>,
  );
  expect(screen.queryAllByText(/recording/)).toHaveLength(0);
  await act(async () => {
    store.dispatch(loginSucceeded('T', { id: 7, mobilePhone } as PersonalInfo));
    store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  });
  expect(screen.queryAllByText(/recording/)).toHaveLength(covers);
});

it('covers what lies above the screens, too, until the recording ends', async () => {
  mockIsRecorded = true;
  const { store } = testStore([]);
  const client = () => (
    <Provider store={store}>
      <FadeModal name="Gifts" isVisible>
        <Text>Rose</Text>
      </FadeModal>
      <RecordingCaptured />
    </Provider>
  );
  const listen = jest.spyOn(navigationRef, 'addListener');
  const { rerender } = await render(client());
  const cover = await screen.findByText(/recording/);
  expect(cover).toBeVisible();
  expect(screen.queryByText('Rose')).toBeNull();
  // A screen opens over it.
  await act(async () => listen.mock.lastCall?.[1]({} as never));
  expect(screen.getByText(/recording/)).not.toBe(cover);
  mockIsRecorded = false;
  await rerender(client());
  expect(await screen.findByText('Rose')).toBeTruthy();
});
