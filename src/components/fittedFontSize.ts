import { textScale } from './textSize';
import { textWidth } from './textWidth';

/**
 * The size at which a line fits its place, at most `size`, also where the member has the phone draw larger letters.
 * Phones shrink a line further by themselves (`adjustsFontSizeToFit`); browsers would cut it off.
 */
export function fittedFontSize(text: string, width: number, size: number, least = size * 0.7): number {
  const scale = textScale();
  const room = width / textWidth(text) / scale;
  // Some browsers make letters as wide as those of the next whole size.
  return Math.max(least / scale, room < Math.ceil(size) ? Math.floor(room) : size);
}
