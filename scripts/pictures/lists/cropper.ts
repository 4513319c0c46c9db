import { icon } from '../icon.ts';
import type { Picture } from '../picture.ts';
import { palette } from '../svg.ts';

const { white } = palette;

/** The buttons below a photo that is being cropped. */
export const pictures: Picture[] = [
  icon('cropper/zoom_in', 24, 'zoom-in', { color: white }),
  icon('cropper/zoom_out', 24, 'zoom-out', { color: white }),
  icon('cropper/rotate', 24, 'rotate-cw', { color: white }),
];
