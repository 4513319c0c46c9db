/*
 * Lets the member choose or film a movie on the system's screens and returns its type, size and
 * duration with a reader for its content. Both ways end in `pick`; the camera only asks for
 * permission first. No content is loaded until the caller uses `read`.
 */
import { File } from 'expo-file-system';
import { readAsStringAsync } from 'expo-file-system/legacy';
import * as SystemPicker from 'expo-image-picker';

import { PickerError } from '../imagePicker/PickerError';
import { systemScreen } from '../systemSheet/systemScreen';
import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { MoviePicker, PickedMovie } from './contract';

const options = { mediaTypes: 'videos' } as const satisfies SystemPicker.ImagePickerOptions;

/** Of which each gives whole letters of base64. */
const pieceSize = 3 * 256 * 1024;

async function pick(open: () => Promise<SystemPicker.ImagePickerResult>): Promise<PickedMovie> {
  const { assets } = await systemScreen.during(open);
  const asset = assets?.[0];
  // An asset without a type is treated like a cancelled choice.
  if (!asset?.uri || !asset.mimeType) throw new PickerError('E_PICKER_CANCELLED');
  // The package types its files differently for the browser, which has a variant of its own.
  const { size } = new File(asset.uri) as object as { size: number };
  return {
    mime: asset.mimeType,
    size,
    duration: typeof asset.duration === 'number' ? asset.duration / 1000 : undefined,
    // Waits for the taker before it reads on, so pieces arrive in order and one at a time. A file
    // of 2,000,000 bytes is read from 0, 786,432 and 1,572,864.
    async read(take) {
      for (let position = 0; position < size; position += pieceSize) {
        await take(await readAsStringAsync(asset.uri, { encoding: 'base64', position, length: pieceSize }));
      }
    },
  };
}

export const moviePicker: MoviePicker = {
  openLibrary: () => pick(() => SystemPicker.launchImageLibraryAsync(options)),
  async openCamera() {
    const { granted } = await duringSystemSheet(SystemPicker.requestCameraPermissionsAsync);
    if (!granted) throw new PickerError('E_PICKER_NO_CAMERA_PERMISSION');
    return pick(() =>
      SystemPicker.launchCameraAsync({ ...options, cameraType: SystemPicker.CameraType.front }),
    );
  },
};
