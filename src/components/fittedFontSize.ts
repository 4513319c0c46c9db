/** Widths of letters in the bold weight, as shares of the font size. */
const widths: [letters: RegExp, share: number][] = [
  [/[\u2e80-\u9fff\uac00-\ud7af\uff00-\uff60]/, 1],
  [/[mwMW@%]/, 0.9],
  [/[A-Z]/, 0.72],
  [/[fijlrtI.,:;'!| ]/, 0.35],
];
const usual = 0.6;

const widthOf = (letter: string) => widths.find(([letters]) => letters.test(letter))?.[1] ?? usual;

/**
 * The size at which a line fits its place, at most `size`. Phones shrink a line by themselves
 * (`adjustsFontSizeToFit`); browsers would cut it off.
 */
export function fittedFontSize(text: string, width: number, size: number, least = size * 0.7): number {
  const ems = [...text].reduce((sum, letter) => sum + widthOf(letter), 0);
  return Math.max(least, Math.min(size, Math.floor((width / ems) * 2) / 2));
}
