/*
 * Turns a photo into a JPEG of the part that the member chooses. The photo is saved to a file for
 * the crop screen, waits in the queue behind askForCrop, and is then cut as the answer says. A
 * cancelled crop rejects all the way to the caller.
 */
import { ImageManipulator, SaveFormat, type ImageRef } from 'expo-image-manipulator';

import type { PickedImage } from './contract';
import { askForCrop, pictureQuality, sizeOfCrop } from './drawnCrops';

export const asPicture = { format: SaveFormat.JPEG, compress: pictureQuality, base64: true };

/** The part of a photo that the member chooses. */
export async function croppedPhoto(photo: ImageRef, shape?: number) {
  // Only for showing: the crop below is taken from `photo` itself, so this file's compression
  // doesn't touch the result.
  const shown = await photo.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  const crop = await askForCrop(shown, shape);
  // Turning comes first, because the crop counts in pixels of the turned picture. A square of 1500
  // then grows to 2000, while 3000 by 2000 shrinks to 2000 by 1333.
  const cropped = await ImageManipulator.manipulate(photo)
    .rotate(crop.quarterTurns * 90)
    .crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height })
    .resize(sizeOfCrop(crop))
    .renderAsync();
  return cropped.saveAsync(asPicture);
}

interface Part {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

/** What lay in the frame of the client's own camera, as the member adjusts it. */
export async function framedPhoto(uri: string, part: Part, shape: number): Promise<PickedImage> {
  const framed = await ImageManipulator.manipulate(uri).crop(part).renderAsync();
  const { uri: path, width, height, base64: data = '' } = await croppedPhoto(framed, shape);
  return { path, mime: 'image/jpeg', data, width, height };
}
