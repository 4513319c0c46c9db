/*
 * Runs imagePicker with a mocked system picker and a mocked image library, both steered by
 * `mockPhone`. The library's mock handles no pixels: it carries a size along and notes turns and
 * crops in `mockSteps`. Where a crop is asked for, the test plays the member and answers through
 * the `drawnCrops` queue.
 */
import { drawnCrops, type Crop } from './drawnCrops';
import { imagePicker } from './imagePicker';

const mockPhone = { camera: true, cameraOpened: 0, picked: true, readable: true, width: 3000, height: 4000 };
const mockSteps: object[] = [];
jest.mock('expo-image-picker', () => {
  const result = async () =>
    mockPhone.picked ? { assets: [{ uri: 'file:///photo.heic', fileName: 'photo.heic' }] } : { assets: null };
  return {
    UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
    CameraType: { front: 'front', back: 'back' },
    launchImageLibraryAsync: result,
    // Counts its calls, so that a test can tell a camera that stayed shut from one that was
    // cancelled.
    launchCameraAsync: async () => {
      mockPhone.cameraOpened += 1;
      return result();
    },
    requestCameraPermissionsAsync: async () => ({ granted: mockPhone.camera }),
  };
});
jest.mock('expo-image-manipulator', () => {
  // A text is a file's address and gets the size set in `mockPhone`; a rendered picture brings its
  // own.
  function manipulate(source: string | { width: number; height: number }) {
    let size = typeof source === 'string' ? { width: mockPhone.width, height: mockPhone.height } : source;
    const context = {
      // Each step returns the same context, so that calls can be chained. Only resize changes the
      // size; a turn or a crop is merely noted.
      rotate: (degrees: number) => (mockSteps.push({ rotate: degrees }), context),
      crop: (crop: object) => (mockSteps.push({ crop }), context),
      resize: (to: typeof size) => ((size = to), context),
      renderAsync: async () => {
        // An unreadable file fails at rendering, not when manipulate is called.
        if (!mockPhone.readable) throw new Error('Unreadable');
        return { ...size, saveAsync: async () => ({ ...size, uri: 'file:///cache/1.jpg', base64: 'AAAA' }) };
      },
    };
    return context;
  }
  return { SaveFormat: { JPEG: 'jpeg' }, ImageManipulator: { manipulate } };
});

beforeEach(() => {
  Object.assign(mockPhone, { camera: true, cameraOpened: 0, picked: true, readable: true });
  // Emptied in place, since the mock goes on writing into this same array.
  mockSteps.length = 0;
});

async function answerCrop(crop?: Crop) {
  // The question is queued only after some asynchronous work on the photo, so this looks again
  // after each timer until it is there.
  let asked = drawnCrops.first();
  while (!asked) {
    await new Promise((resolve) => setTimeout(resolve, 0));
    asked = drawnCrops.first();
  }
  // Taken off the queue before the answer, so that a later look can't find the same question
  // again.
  drawnCrops.remove(asked.id);
  asked.onDone(crop);
}

it('gives the square that the member chose, at the size that profiles want', async () => {
  const picked = imagePicker.openPicker({ cropping: true });
  // Equal sides make sizeOfCrop give exactly 2000 by 2000, though only 1500 were chosen.
  await answerCrop({ quarterTurns: 1, x: 10, y: 20, width: 1500, height: 1500 });
  await expect(picked).resolves.toMatchObject({
    mime: 'image/jpeg',
    data: 'AAAA',
    width: 2000,
    height: 2000,
    filename: 'photo.heic',
  });
  // The order matters: a crop before the turn would cut out another part.
  expect(mockSteps).toEqual([
    { rotate: 90 },
    { crop: { originX: 10, originY: 20, width: 1500, height: 1500 } },
  ]);
});

it('makes a whole picture small enough to send', async () => {
  // The longer side of 4000 must shrink to 2000, so the scale is 0.5 and 3000 becomes 1500.
  await expect(imagePicker.openPicker()).resolves.toMatchObject({ width: 1500, height: 2000 });
});

it('tells why there is no picture', async () => {
  const code = (code: string) => expect.objectContaining({ code });
  const cancelled = imagePicker.openPicker({ cropping: true });
  // The expectation is attached before the crop is answered, so the rejection never goes
  // unhandled.
  await Promise.all([expect(cancelled).rejects.toEqual(code('E_PICKER_CANCELLED')), answerCrop()]);
  // The settings add up from here on: the photo stays unreadable, yet a cancelled camera must
  // still be reported as cancelled.
  mockPhone.readable = false;
  await expect(imagePicker.openPicker()).rejects.toEqual(code('E_NO_PICTURE'));
  mockPhone.picked = false;
  await expect(imagePicker.openCamera()).rejects.toEqual(code('E_PICKER_CANCELLED'));
  mockPhone.camera = false;
  await expect(imagePicker.openCamera()).rejects.toEqual(code('E_PICKER_NO_CAMERA_PERMISSION'));
  // The one opening belongs to the cancelled attempt; without permission the camera must not open
  // at all.
  expect(mockPhone.cameraOpened).toBe(1);
});
