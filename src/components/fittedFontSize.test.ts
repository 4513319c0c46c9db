import { PixelRatio } from 'react-native';

import { fittedFontSize } from './fittedFontSize';
import { textWidth } from './textWidth';

it.each([1, 1.3])('a line fits its place with letters drawn %s times as large', (scale) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  const drawn = (text: string) => fittedFontSize(text, 80, 14) * scale * textWidth(text);
  expect(fittedFontSize('Like', 80, 14)).toBe(14);
  expect(drawn('Tambah Like')).toBeLessThanOrEqual(80);
});

it('fits also where letters are drawn in whole sizes only', () => {
  const label = '残りキャッシュ';
  expect(Math.ceil(fittedFontSize(label, 81, 11.5)) * textWidth(label)).toBeLessThanOrEqual(81);
});
