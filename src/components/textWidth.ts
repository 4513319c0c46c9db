/** Widths of letters in the bold weight, as shares of the font size. */
const widths: [letters: RegExp, share: number][] = [
  [/[\u2e80-\u9fff\uac00-\ud7af\uff00-\uff60]/, 1],
  [/[mwMW@%]/, 0.9],
  [/[A-Z]/, 0.72],
  [/[fijlrtI.,:;'!| ]/, 0.35],
];
const usual = 0.6;

const widthOf = (letter: string) => widths.find(([letters]) => letters.test(letter))?.[1] ?? usual;

/** About how wide a bold line is, in font sizes: phones tell it only once the line is drawn. */
export const textWidth = (text: string): number =>
  [...text].reduce((sum, letter) => sum + widthOf(letter), 0);
