import { textScale } from './textSize';
import { textWidth } from './textWidth';

/** What a line may break after: blanks, and each letter of the scripts that know none. */
const breaks = /[\s\u2e80-\u9fff\uff00-\uff60]+/;

/** The same for a text of several lines: its longest word fits, so that none is broken. */
export function fittedWordSize(text: string, width: number, size: number): number {
  const [longest = ''] = text.split(breaks).sort((one, other) => textWidth(other) - textWidth(one));
  return longest ? fittedFontSize(longest, width, size) : size;
}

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
