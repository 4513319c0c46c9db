/*
 * Runs `savePicture` with the permission, the conversion and the photo library mocked. They share
 * `mockPhone`, which steers what they answer and records what was asked and saved.
 */
import { Platform } from 'react-native';

import { savePicture } from './mediaLibrary';

const mockPhone = { allows: true, asked: 0, picture: true, saved: [] as string[] };
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: async () => {
    mockPhone.asked += 1;
    return { granted: mockPhone.allows };
  },
  Asset: { create: async (uri: string) => mockPhone.saved.push(uri) },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      renderAsync: async () => {
        if (!mockPhone.picture) throw new Error('404');
        return { saveAsync: async () => ({ uri: 'file:///cache/1.jpg' }) };
      },
    }),
  },
}));

const address = 'https://quorel.example/pictures/1';
const onAndroid = (version: number) => {
  if (Platform.OS === 'android') jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
};

beforeEach(() => Object.assign(mockPhone, { allows: true, asked: 0, picture: true, saved: [] }));

it('saves the picture, and asks only where the system wants it', async () => {
  // 30 is the first version on which Android needs no permission, so nothing is asked there. What
  // gets saved is the converted file, not the address.
  onAndroid(30);
  await expect(savePicture(address)).resolves.toBe(true);
  expect(mockPhone).toMatchObject({
    saved: ['file:///cache/1.jpg'],
    asked: Platform.OS === 'android' ? 0 : 1,
  });
});

it.each([{ allows: false }, { picture: false }])('says that nothing was saved: %j', async (trouble) => {
  // On 29 Android asks as iOS does, so `asked` is 1 in both cases: a refusal ends before the
  // picture is loaded, a missing picture after.
  onAndroid(29);
  Object.assign(mockPhone, trouble);
  await expect(savePicture(address)).resolves.toBe(false);
  expect(mockPhone).toMatchObject({ saved: [], asked: 1 });
});
