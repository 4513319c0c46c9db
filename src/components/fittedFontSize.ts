import { textScale } from './textSize';
import { textWidth } from './textWidth';

/** Between blanks and marks. Japanese words have none between them: each ends with its hiragana, or with を. */
const words =
  /[^\s\u3000-\u3004\u3008-\u3096\u30fb\uff01-\uff0f\uff1a-\uff1f]*[\u3041-\u3091\u3093-\u3096]*を?/g;

/** The same for a text of several lines: its longest word fits, so that none is broken. */
export function fittedWordSize(text: string, width: number, size: number): number {
  const [longest] = (text.match(words) ?? []).sort((one, other) => textWidth(other) - textWidth(one));
  return longest ? fittedFontSize(longest, width, size) : size;
}

/**
 * The size at which a line fits its place, at most `size`, also where the member has the phone draw larger letters.
 * Phones shrink a line further by themselves (`adjustsFontSizeToFit`); browsers would cut it off.
 */
export function fittedFontSize(text: string, width: number, size: number, least = size * 0.7): number {
  const scale = textScale();
  const room = width / textWidth(text);
  // Some browsers make letters as wide as those of the next whole size.
  if (room >= Math.ceil(size) * scale) return size;
  return Math.min(size, Math.max(least, Math.floor(room)) / scale);
}
