/*
 * Checks the order and the words of the date columns in three languages, and how a choice that
 * gives no allowed date is moved to one.
 */
import { columnsOf, withPart } from './columns';

/**
 * A fixed day keeps the year indexes stable: the first year is 2026 - 120 = 1906.
 */
const today = new Date(2026, 5, 15);

it.each([
  ['ja', ['year', 'month', 'day'], ['1996年', '2月', '29日']],
  ['en', ['month', 'day', 'year'], ['Feb', '29', '1996']],
  ['id', ['day', 'month', 'year'], ['29', 'Feb', '1996']],
])('in "%s" a date is chosen in the order and the words of the language', (locale, parts, words) => {
  const columns = columnsOf(new Date(1996, 1, 29), today, locale);
  expect(columns.map(({ part }) => part)).toEqual(parts);
  expect(columns.map(({ labels, chosen }) => labels[chosen])).toEqual(words);
  expect(columns.find(({ part }) => part === 'day')?.labels).toHaveLength(29);
});

// Index 91 in the year column is 1906 + 91 = 1997. Index 20 in the day column is the 21st, past
// the 15th, so the maximum comes back.
it.each([
  ['a month that lacks the day', new Date(1996, 0, 31), 'month', 1, new Date(1996, 1, 29)],
  ['a year that lacks the leap day', new Date(1996, 1, 29), 'year', 91, new Date(1997, 1, 28)],
  ['a day after the last one allowed', new Date(2026, 5, 3), 'day', 20, today],
] as const)('%s gives the nearest date there is', (_, date, part, index, expected) => {
  expect(withPart(date, part, index, today)).toEqual(expected);
});
