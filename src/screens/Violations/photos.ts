import type { PickedImage } from '@/platform/imagePicker/contract';

export const mostPhotos = 10;

/** The same file, or the same picture under the same name. */
export const isSamePhoto = (one: PickedImage, other: PickedImage): boolean =>
  one.path === other.path ||
  (Boolean(one.filename) && one.filename === other.filename && one.data === other.data);
