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
    size = 4321;
    base64 = async () => 'AAAA';
  },
}));

const movie = { uri: 'file:///a.mp4', mimeType: 'video/mp4', duration: 9500 };

it('measures what the phone’s picker doesn’t tell, and counts in seconds', async () => {
  mockPhone.assets = [{ ...movie, fileSize: undefined }];
  const picked = await moviePicker.openLibrary();
  expect(picked).toMatchObject({ mime: 'video/mp4', size: 4321, duration: 9.5 });
  expect(await picked.read()).toBe('AAAA');
});

it('films with the front camera, once it may', async () => {
  mockPhone.assets = [movie];
  await moviePicker.openCamera();
  expect(mockOpened.at(-1)).toMatchObject({ mediaTypes: 'videos', cameraType: 'front' });
  mockPhone.allowsCamera = false;
  await expect(moviePicker.openCamera()).rejects.toMatchObject({ code: 'E_PICKER_NO_CAMERA_PERMISSION' });
});

it('gives nothing when the member changes their mind', async () => {
  mockPhone.assets = [];
  await expect(moviePicker.openLibrary()).rejects.toMatchObject({ code: 'E_PICKER_CANCELLED' });
});
