import { createQueue } from '../hosts/queue';
import { PickerError } from './PickerError';

/** A part of a picture, in the picture's own pixels after it has been turned. */
export interface Crop {
  quarterTurns: 0 | 1 | 2 | 3;
  x: number;
  y: number;
  width: number;
  height: number;
}

interface UprightPicture {
  uri: string;
  width: number;
  height: number;
}

export interface DrawnCrop extends UprightPicture {
  /** The part's height over its width. */
  shape: number;
  /** Without a crop, the member has changed their mind. */
  onDone: (crop?: Crop) => void;
}

export const drawnCrops = createQueue<DrawnCrop>();

export const askForCrop = ({ uri, width, height }: UprightPicture, shape = 1) =>
  new Promise<Crop>((resolve, reject) =>
    drawnCrops.add({
      uri,
      width,
      height,
      shape: width > height ? 1 / shape : shape,
      onDone: (crop) => (crop ? resolve(crop) : reject(new PickerError('E_PICKER_CANCELLED'))),
    }),
  );

/** What a picture measures at most when it leaves the client, and exactly when it was cropped. */
export const pictureSize = 2000;
/** To the eye the same as without loss, at a quarter of the size. */
export const pictureQuality = 0.92;
/** While it is being cropped there is more of it, so that a part of it is still sharp. */
export const workingSize = 4000;

export const fitInto = (size: number, { width, height }: { width: number; height: number }) => {
  const scale = Math.min(1, size / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
};

/** Profiles show squares, all of one size; documents are only made smaller. */
export const sizeOfCrop = ({ width, height }: Crop) =>
  width === height ? { width: pictureSize, height: pictureSize } : fitInto(pictureSize, { width, height });
