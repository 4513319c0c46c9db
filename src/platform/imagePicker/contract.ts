export type PickerErrorCode =
  /** The client may not read the photos. */
  | 'E_PERMISSION_MISSING'
  | 'E_PICKER_NO_CAMERA_PERMISSION'
  | 'E_PICKER_CANCELLED'
  /** The file is no picture, or one that can't be read. */
  | 'E_NO_PICTURE'
  | 'E_TOO_LARGE';

export interface PickedImage {
  /** Shows the picture for as long as the client runs. */
  path: string;
  mime: string;
  /** The picture as base64 text. */
  data: string;
  width: number;
  height: number;
  filename?: string;
  sourceURL?: string;
}

export interface PickOptions {
  /** Whether the member chooses a part of the picture: a square, unless `shape` says otherwise. */
  cropping?: boolean;
  /** The part's longer side over its shorter one; it stands or lies as the picture does. */
  shape?: number;
  /** The camera that is offered first. */
  facing?: 'front' | 'back';
}

/**
 * Both fail with a `PickerError`, also when the member changes their mind. The picture that comes back is a
 * new one, upright, of at most 2000 by 2000, without the place and time that cameras write into their files.
 */
export interface ImagePicker {
  openPicker(options?: PickOptions): Promise<PickedImage>;
  openCamera(options?: PickOptions): Promise<PickedImage>;
}
