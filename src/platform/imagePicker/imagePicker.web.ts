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

/** The picture as it is meant to be seen: cameras only note how they were held. */
async function readUpright(file: File): Promise<HTMLCanvasElement> {
  if (file.size > largestFile) throw new PickerError('E_TOO_LARGE');
  const bitmap = await createImageBitmap(file).catch(() => {
    throw new PickerError('E_NO_PICTURE');
  });
  const area = fitInto(workingSize, bitmap);
  const upright = draw(area, (context) => context.drawImage(bitmap, 0, 0, area.width, area.height));
  bitmap.close();
  return upright;
}

async function crop(upright: HTMLCanvasElement, shape?: number): Promise<HTMLCanvasElement> {
  const { width, height } = upright;
  const uri = URL.createObjectURL(await toFile(upright));
  try {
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
    URL.revokeObjectURL(uri);
  }
}

async function pick({ cropping = false, shape }: PickOptions, capture?: string): Promise<PickedImage> {
  const file = await chooseFile('image/*', capture);
  const upright = await readUpright(file);
  const area = fitInto(pictureSize, upright);
  const picture = cropping
    ? await crop(upright, shape)
    : draw(area, (context) => context.drawImage(upright, 0, 0, area.width, area.height));
  const blob = await toFile(picture);
  const path = URL.createObjectURL(blob);
  return {
    path,
    mime: blob.type,
    data: await toBase64(blob),
    width: picture.width,
    height: picture.height,
    filename: file.name,
    sourceURL: path,
  };
}

export const imagePicker: ImagePicker = {
  openPicker: (options = {}) => pick(options),
  openCamera: (options = {}) => pick(options, options.facing === 'back' ? 'environment' : 'user'),
};
