/*
 * Checks how places in the grid become ages and how a choice grows and shrinks, without drawing
 * anything.
 */
import { ageAt, ages, toggled, withRange } from './ages';

const cell = { width: 60, height: 44 };

it.each([
  ['down two rows', 25, 70, 140, [25, 26, 27, 28, 29, 30, 31, 32, 33, 34, 35, 36, 37]],
  ['back to the row between', 25, 70, 100, [25, 26, 27, 28, 29, 30, 31]],
  ['up', 40, 240, 100, [34, 35, 36, 37, 38, 39, 40]],
])('a finger drawn %s chooses all ages between', (_, from, x, y, chosen) => {
  // At 70, 140 the finger is in row 3, column 1: 18 + 3 * 6 + 1 = 37.
  expect(withRange([], from, ageAt(x, y, cell)!)).toEqual(chosen);
});

it('adds to what was chosen and never takes away', () => {
  expect(withRange([30, 19], 31, 29)).toEqual([30, 19, 29, 31]);
  expect(toggled(toggled([], 30), 30)).toEqual([]);
});

it('knows no age beyond the grid', () => {
  expect(ageAt(0, -1, cell)).toBeUndefined();
  // Row 13, column 5 would be 101, one past the last age.
  expect(ageAt(310, 13.5 * 44, cell)).toBeUndefined();
  expect(ages.at(-1)).toBe(100);
});
