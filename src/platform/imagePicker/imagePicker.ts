/*
 * Turns a photo from the phone's library or camera into a JPEG ready to use. Both entry points
 * only choose what to open and hand it to `pick`, which waits for the system's screen, takes the
 * first asset and has `prepare` render it. The picture is then either cropped or shrunk. Whatever
 * goes wrong reaches the caller as a `PickerError`.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import * as SystemPicker from 'expo-image-picker';

import { systemScreen } from '../systemSheet/systemScreen';
import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { ImagePicker, PickedImage, PickOptions } from './contract';
import { asPicture, croppedPhoto } from './croppedPhoto';
import { fitInto, pictureSize, workingSize } from './drawnCrops';
import { PickerError } from './PickerError';

const options = {
  mediaTypes: 'images',
  // iPhones take photos in a format that few others read.
  preferredAssetRepresentationMode: SystemPicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
} as const satisfies SystemPicker.ImagePickerOptions;

async function prepare(uri: string, { cropping, shape }: PickOptions) {
  const bounds = { maxWidth: workingSize, maxHeight: workingSize };
  const upright = await ImageManipulator.manipulate(uri, bounds).renderAsync();
  // A cropped photo leaves here: `croppedPhoto` gets the rendering at working size, and the
  // shrinking below is only for uncropped ones.
  if (cropping) return croppedPhoto(upright, shape);
  const size = fitInto(pictureSize, upright);
  return (await ImageManipulator.manipulate(upright).resize(size).renderAsync()).saveAsync(asPicture);
}

async function pick(
  open: () => Promise<SystemPicker.ImagePickerResult>,
  pickOptions: PickOptions,
): Promise<PickedImage> {
  const { assets } = await systemScreen.during(open);
  const asset = assets?.[0];
  // Covers both `assets` being null after a cancel and an empty list. It stands before the `try`,
  // since nothing has been prepared yet.
  if (!asset) throw new PickerError('E_PICKER_CANCELLED');
  try {
    const { uri, width, height, base64 = '' } = await prepare(asset.uri, pickOptions);
    return {
      path: uri,
      mime: 'image/jpeg',
      data: base64,
      width,
      height,
      filename: asset.fileName ?? undefined,
      sourceURL: asset.uri,
    };
  } catch (error) {
    // A `PickerError` keeps its own code; a failure to decode, render or save becomes
    // `E_NO_PICTURE`.
    throw error instanceof PickerError ? error : new PickerError('E_NO_PICTURE');
  }
}

export const imagePicker: ImagePicker = {
  // The system's own picker gives only what the member picks, and asks for no permission.
  openPicker: (pickOptions = {}) => pick(() => SystemPicker.launchImageLibraryAsync(options), pickOptions),
  async openCamera(pickOptions = {}) {
    // Asked before `pick`, so a refusal ends here and no camera opens.
    const { granted } = await duringSystemSheet(SystemPicker.requestCameraPermissionsAsync);
    if (!granted) throw new PickerError('E_PICKER_NO_CAMERA_PERMISSION');
    const cameraType = SystemPicker.CameraType[pickOptions.facing ?? 'back'];
    return pick(() => SystemPicker.launchCameraAsync({ ...options, cameraType }), pickOptions);
  },
};
