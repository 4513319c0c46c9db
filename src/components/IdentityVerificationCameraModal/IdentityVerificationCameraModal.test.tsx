import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert/alert';
import { framedPhoto } from '@/platform/imagePicker/croppedPhoto';

import { IdentityVerificationCameraModal } from './IdentityVerificationCameraModal';

const mockPhone = { answer: 'granted', takePhoto: jest.fn() };
jest.mock('expo-camera', () => {
  const { useEffect, useImperativeHandle } = require('react') as typeof import('react');
  return {
    CameraView({ ref, onCameraReady }: { ref: React.Ref<object>; onCameraReady: () => void }) {
      useImperativeHandle(ref, () => ({ takePictureAsync: mockPhone.takePhoto }));
      useEffect(onCameraReady, [onCameraReady]);
      return null;
    },
  };
});
jest.mock('@/components/permissions', () => ({ requestPermission: async () => mockPhone.answer }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/imagePicker/croppedPhoto', () => ({ framedPhoto: jest.fn() }));

const card = { path: '', mime: 'image/jpeg', data: 'AAAA', width: 1262, height: 2000 };

beforeEach(() => {
  jest.clearAllMocks();
  mockPhone.answer = 'granted';
  mockPhone.takePhoto.mockResolvedValue({ uri: 'file:///1.jpg', width: 3000, height: 4000 });
});

async function open() {
  const onComplete = jest.fn();
  await render(<IdentityVerificationCameraModal isVisible onComplete={onComplete} onClose={jest.fn()} />);
  await act(async () => {});
  return { onComplete, press: () => fireEvent.press(screen.getByRole('button', { name: 'Take a photo' })) };
}

it('gives what lay in the frame, after another try if the member wants one', async () => {
  jest.mocked(framedPhoto).mockRejectedValueOnce(new Error('Cancelled')).mockResolvedValueOnce(card);
  const { onComplete, press } = await open();
  await press();
  expect(onComplete).not.toHaveBeenCalled();
  await press();
  expect(onComplete.mock.calls).toEqual([[card]]);
  expect(framedPhoto).toHaveBeenLastCalledWith(
    'file:///1.jpg',
    { originX: 450, originY: 336, width: 2100, height: 3328 },
    expect.closeTo(1.585, 3),
  );
});

it('takes one photo at a time, and none that comes after the camera was closed', async () => {
  let arrive = (_: object) => {};
  mockPhone.takePhoto.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const { press } = await open();
  await press();
  await press();
  expect(mockPhone.takePhoto).toHaveBeenCalledTimes(1);
  await screen.unmount();
  await act(async () => arrive({ uri: 'file:///1.jpg', width: 3000, height: 4000 }));
  expect(framedPhoto).not.toHaveBeenCalled();
});

it('tells a member whose phone keeps the camera from the client', async () => {
  mockPhone.answer = 'blocked';
  const { press } = await open();
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(mockPhone.takePhoto).not.toHaveBeenCalled();
});
