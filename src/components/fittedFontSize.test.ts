/*
 * Checks fitted sizes against the same `textWidth` that computes them, so it proves the arithmetic
 * and not the width of real letters.
 */
import { PixelRatio } from 'react-native';

import { fittedFontSize, fittedWordSize } from './fittedFontSize';
import { textWidth } from './textWidth';

it.each([1, 1.3])('a line fits its place with letters drawn %s times as large', (scale) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  // The width on the screen: the fitted size, enlarged by the phone, times the line's width in
  // font sizes.
  const drawn = (text: string) => fittedFontSize(text, 80, 14) * scale * textWidth(text);
  expect(fittedFontSize('Like', 80, 14)).toBe(14);
  expect(drawn('Tambah Like')).toBeLessThanOrEqual(80);
});

it('keeps every word whole in a text of several lines', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.3);
  const drawn = (text: string, word: string) => fittedWordSize(text, 95, 12) * 1.3 * textWidth(word);
  expect(drawn('Sangat Menyenangkan', 'Menyenangkan')).toBeLessThanOrEqual(95);
  expect(drawn('写真を4枚登録しよう', '4枚登録しよう')).toBeLessThanOrEqual(95);
  expect(fittedWordSize('Sangat baik sekali', 95, 12)).toBe(12);
  expect(fittedWordSize('年齢確認をしよう、またぜひ', 95, 12)).toBe(12);
});

it('fits also where letters are drawn in whole sizes only', () => {
  const label = '残りキャッシュ';
  // At a scale of 1, seven full-width letters at 11.5 take 80.5 of 81, but 84 once drawn at 12;
  // the size therefore has to drop to 11.
  expect(Math.ceil(fittedFontSize(label, 81, 11.5)) * textWidth(label)).toBeLessThanOrEqual(81);
});
