import type { Pieces } from '../largeBody/contract';

export interface PickedMovie {
  mime: string;
  /** In bytes. */
  size: number;
  /** In seconds; absent where the device can't tell. */
  duration?: number;
  /** The file as base64 text. */
  read: Pieces;
}

/** Both fail with a `PickerError`, also when the member changes their mind. */
export interface MoviePicker {
  openLibrary(): Promise<PickedMovie>;
  /** The front camera is offered first. */
  openCamera(): Promise<PickedMovie>;
}
