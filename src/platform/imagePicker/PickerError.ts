/*
 * An error whose contract code is also its message.
 */
import type { PickerErrorCode } from './contract';

export class PickerError extends Error {
  constructor(readonly code: PickerErrorCode) {
    super(code);
  }
}
