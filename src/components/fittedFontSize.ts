import { textWidth } from './textWidth';

/**
 * The size at which a line fits its place, at most `size`. Phones shrink a line by themselves
 * (`adjustsFontSizeToFit`); browsers would cut it off.
 */
export function fittedFontSize(text: string, width: number, size: number, least = size * 0.7): number {
  return Math.max(least, Math.min(size, Math.floor((width / textWidth(text)) * 2) / 2));
}
