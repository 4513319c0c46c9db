import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setIsAlreadyLiked } from '@/features/mainUserProfile/actions';
import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import { push } from '@/platform/push/push';
import { testStore } from '@/store/testStore';

import { FirstLikePrompt } from './FirstLikePrompt';

let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsInFront }));
jest.mock('@/components/wait', () => ({ wait: async () => undefined }));
jest.mock('@/platform/device/device', () => ({ device: { os: 'ios', platformType: 'ios' } }));
jest.mock('@/platform/permissions/permissions', () => ({ permissions: { check: jest.fn() } }));
jest.mock('@/platform/push/push', () => ({ push: { requestPermission: jest.fn(async () => true) } }));

const title = t('settings.notificationSetting.NotificationModalTitle');

it.each([
  ['asks an iPhone that never was', 'ios', 'denied', true, true],
  ['asks no iPhone that has answered', 'ios', 'blocked', true, false],
  ['asks no Android phone', 'android', 'denied', true, false],
  ['asks nobody whose like came from elsewhere', 'ios', 'denied', false, false],
] as const)('after the first like, %s', async (_, os, status, isActive, isAsked) => {
  device.os = os;
  jest.mocked(permissions.check).mockResolvedValue(status);
  const { store } = testStore([]);
  await render(
    <Provider store={store}>
      <FirstLikePrompt isActive={isActive} />
    </Provider>,
  );
  expect(screen.queryByText(title)).toBeNull();
  await act(async () => void store.dispatch(setIsAlreadyLiked(true)));
  expect(screen.queryByText(title) !== null).toBe(isAsked);
  if (!isAsked) return;
  await fireEvent.press(screen.getByText(t('settings.notificationSetting.OKButton')));
  expect(push.requestPermission).toHaveBeenCalledTimes(1);
});

it('asks nobody who has gone on to another screen, but whoever comes back', async () => {
  device.os = 'ios';
  jest.mocked(permissions.check).mockResolvedValue('denied');
  const { store } = testStore([]);
  const prompt = () => (
    <Provider store={store}>
      <FirstLikePrompt isActive />
    </Provider>
  );
  const { rerender } = await render(prompt());
  mockIsInFront = false;
  await act(async () => void store.dispatch(setIsAlreadyLiked(true)));
  expect(screen.queryByText(title)).toBeNull();
  mockIsInFront = true;
  await rerender(prompt());
  expect(screen.getByText(title)).toBeOnTheScreen();
});
