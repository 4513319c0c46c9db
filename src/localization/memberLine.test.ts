/*
 * Checks that a member's line closes up over missing parts, leaving no double blanks.
 */
import { memberLine } from './memberLine';

// An age of 0 and an empty city count as missing, just like null.
it.each([
  [{ name: 'Misaki', age: 28, city: 'Tokyo' }, 'Misaki 28 Tokyo'],
  [{ name: 'Misaki', age: null, city: 'Tokyo' }, 'Misaki Tokyo'],
  [{ name: 'Misaki', age: 0, city: '' }, 'Misaki'],
  [{ age: 28 }, '28'],
])('says who %j is, without what is missing', (member, line) => {
  // Taking the Japanese suffix for years away keeps the cases independent of the language.
  expect(memberLine(member).replace('歳', '')).toBe(line);
});
