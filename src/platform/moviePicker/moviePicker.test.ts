/*
 * Picks movies from a mocked system picker and checks what comes back, what the picker was asked
 * for and which errors arise. `mockPhone` sets the picker's answers, and `mockOpened` keeps the
 * options of each launch.
 */
import { moviePicker } from './moviePicker';

const mockPhone = { allowsCamera: true, assets: [] as object[] };
const mockOpened: object[] = [];
jest.mock('expo-image-picker', () => {
  const open = async (options: object) => (mockOpened.push(options), { assets: mockPhone.assets });
  return {
    CameraType: { front: 'front' },
    launchImageLibraryAsync: open,
    launchCameraAsync: open,
    requestCameraPermissionsAsync: async () => ({ granted: mockPhone.allowsCamera }),
  };
});
jest.mock('expo-file-system', () => ({
  File: class {
    size = 2_000_000;
  },
}));
jest.mock('expo-file-system/legacy', () => ({
  readAsStringAsync: async (_: string, { position, length }: { position: number; length: number }) =>
    Buffer.alloc(2_000_000, 'movie')
      .subarray(position, position + length)
      .toString('base64'),
}));

/**
 * The picker tells the duration in milliseconds, so 9500 has to come out as 9.5 seconds.
 */
const movie = { uri: 'file:///a.mp4', mimeType: 'video/mp4', duration: 9500 };

it('measures the file, counts in seconds, and reads it piece by piece', async () => {
  mockPhone.assets = [movie];
  const picked = await moviePicker.openLibrary();
  expect(picked).toMatchObject({ mime: 'video/mp4', size: 2_000_000, duration: 9.5 });
  const pieces: string[] = [];
  await picked.read((piece) => void pieces.push(piece));
  // Pieces hold 786,432 bytes, so 2,000,000 make three. Their base64 can be joined only because
  // that size divides by three: padding in the middle would break the text.
  expect(pieces.length).toBeGreaterThan(1);
  expect(pieces.join('')).toBe(Buffer.alloc(2_000_000, 'movie').toString('base64'));
});

it('films with the front camera, once it may', async () => {
  mockPhone.assets = [movie];
  await moviePicker.openCamera();
  expect(mockOpened.at(-1)).toMatchObject({ mediaTypes: 'videos', cameraType: 'front' });
  // The refusal has to come before the camera opens, with a code of its own that tells it from a
  // change of mind.
  mockPhone.allowsCamera = false;
  await expect(moviePicker.openCamera()).rejects.toMatchObject({ code: 'E_PICKER_NO_CAMERA_PERMISSION' });
});

it('gives nothing when the member changes their mind', async () => {
  mockPhone.assets = [];
  await expect(moviePicker.openLibrary()).rejects.toMatchObject({ code: 'E_PICKER_CANCELLED' });
});
