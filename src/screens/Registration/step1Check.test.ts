/*
 * Pins down the birthday and nickname rules at their edges, and how one answer of the check
 * carries over into the next.
 */
import { check, isBirthdayValid, unchecked } from './step1Check';

/**
 * Valid as it stands; each case replaces only what it is about.
 */
const entries = { year: '1990', month: '4', day: '5', nickname: 'Aoi' };

it.each([
  ['1930', '1', '1', true],
  ['1929', '12', '31', false],
  ['2000', '2', '29', true],
  ['2001', '02', '29', false],
  ['1990', '4', '31', false],
  ['1990', '13', '1', false],
  ['1990', '', '1', false],
])('%s-%s-%s is a birthday: %s', (year, month, day, isValid) => {
  // April 31 lies within 1 to 31, so only the check for a real date turns it down.
  expect(isBirthdayValid({ ...entries, year, month, day })).toBe(isValid);
});

it.each([
  ['a', { isValid: false, isNicknameTooShort: true, isNicknameTooLong: false }],
  ['😀', { isValid: true, isNicknameTooShort: false, isNicknameTooLong: false }],
  ['twelve chars', { isValid: true, isNicknameTooShort: false, isNicknameTooLong: false }],
  ['thirteen char', { isValid: false, isNicknameTooShort: false, isNicknameTooLong: true }],
])('the nickname "%s"', (nickname, answer) => {
  // The emoji passes the minimum of two because a string's length counts UTF-16 units.
  expect(check(unchecked, { ...entries, nickname })).toMatchObject(answer);
});

it('tells one fault at a time, and keeps what it said until everything is right', () => {
  const tooShort = check(unchecked, { ...entries, nickname: 'a' });
  // April 31 ends the check before the nickname is measured, so the earlier complaint stands
  // although "Aoi" is long enough.
  const wrongDay = check(tooShort, { ...entries, day: '31' });
  expect(wrongDay).toMatchObject({ isValid: false, isNicknameTooShort: true });
  expect(check(wrongDay, entries)).toMatchObject({ isValid: true, isNicknameTooShort: false });
});
