import { underWay } from '../hosts/underWay';
import { chooseFile, toBase64 } from './chooseFile';
import type { ImagePicker, PickedImage, PickOptions } from './contract';
import { askForCrop, fitInto, pictureQuality, pictureSize, sizeOfCrop, workingSize } from './drawnCrops';
import { PickerError } from './PickerError';

const largestFile = 20 * 1024 * 1024;

interface Area {
  width: number;
  height: number;
}

function draw(area: Area, paint: (context: CanvasRenderingContext2D) => void): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), area);
  const context = canvas.getContext('2d');
  if (!context) throw new PickerError('E_NO_PICTURE');
  // A JPEG has no transparency; without a ground it would turn black.
  context.fillStyle = '#FFFFFF';
  context.fillRect(0, 0, area.width, area.height);
  context.imageSmoothingQuality = 'high';
  paint(context);
  return canvas;
}

const toFile = (canvas: HTMLCanvasElement) =>
  new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new PickerError('E_NO_PICTURE'))),
      'image/jpeg',
      pictureQuality,
    ),
  );

interface Photo {
  /** As it is meant to be seen: cameras only note how they were held. */
  upright: HTMLCanvasElement;
  /** What a browser shows of it. */
  preview: Blob;
}

async function read(file: File, isShown: boolean): Promise<Photo> {
  if (file.size > largestFile) throw new PickerError('E_TOO_LARGE');
  const bitmap = await createImageBitmap(file).catch(() => {
    throw new PickerError('E_NO_PICTURE');
  });
  const area = fitInto(workingSize, bitmap);
  const upright = draw(area, (context) => context.drawImage(bitmap, 0, 0, area.width, area.height));
  // Browsers turn a photo by themselves, and writing another file takes a phone a second. One that is larger still would be slow
  // under the finger.
  const isHandy = file.type === 'image/jpeg' && bitmap.width * bitmap.height <= workingSize ** 2;
  bitmap.close();
  return { upright, preview: isHandy || !isShown ? file : await toFile(upright) };
}

/** A photo is on its way to the cropper, or there. Whoever pressed again would get a second one after it. */
let isCropping = false;

async function crop(file: File, shape?: number): Promise<HTMLCanvasElement> {
  let uri = '';
  isCropping = true;
  try {
    const { upright, preview } = await underWay.during(() => read(file, true));
    const { width, height } = upright;
    uri = URL.createObjectURL(preview);
    const part = await askForCrop({ uri, width, height }, shape);
    const isTurned = part.quarterTurns % 2 === 1;
    const area = sizeOfCrop(part);
    return draw(area, (context) => {
      context.scale(area.width / part.width, area.height / part.height);
      context.translate((isTurned ? height : width) / 2 - part.x, (isTurned ? width : height) / 2 - part.y);
      context.rotate((part.quarterTurns * Math.PI) / 2);
      context.drawImage(upright, -width / 2, -height / 2);
    });
  } finally {
    isCropping = false;
    if (uri) URL.revokeObjectURL(uri);
  }
}

async function shrink(file: File): Promise<HTMLCanvasElement> {
  const { upright } = await read(file, false);
  const area = fitInto(pictureSize, upright);
  return draw(area, (context) => context.drawImage(upright, 0, 0, area.width, area.height));
}

async function toPicked(picture: HTMLCanvasElement, filename: string): Promise<PickedImage> {
  const blob = await toFile(picture);
  const path = URL.createObjectURL(blob);
  const { width, height } = picture;
  return { path, mime: blob.type, data: await toBase64(blob), width, height, filename, sourceURL: path };
}

async function pick({ cropping, shape }: PickOptions, capture?: string): Promise<PickedImage> {
  if (cropping && isCropping) throw new PickerError('E_PICKER_CANCELLED');
  const file = await chooseFile('image/*', capture);
  const picture = cropping ? await crop(file, shape) : await underWay.during(() => shrink(file));
  return underWay.during(() => toPicked(picture, file.name));
}

export const imagePicker: ImagePicker = {
  openPicker: (options = {}) => pick(options),
  openCamera: (options = {}) => pick(options, options.facing === 'back' ? 'environment' : 'user'),
};
