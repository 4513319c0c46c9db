import { CountryCode } from '@/api/servers';
import type { SearchFilterSet } from '@/features/searchFilter/records';

import { searchSummary } from './summary';

const option = (name: string, isSelected = true) => ({ isSelected, name });
const on = { isSelected: true };

const cases: [what: string, filters: SearchFilterSet | undefined, freeWord: string, summary: string][] = [
  ['nothing', undefined, '', ''],
  ['a free word of blanks', {}, '  ', ''],
  ['a free word with blanks around it', {}, ' cats ', ' cats '],
  ['a blood type alone', { blood: { 1: option('A') } }, '', ''],
  ['an age range', { age: { from: '20', to: '30' } }, '', '20~30'],
  ['a height', { height: { from: '150', to: '170' } }, '', '150~170cm'],
  [
    'places in the order of their ids',
    { prefecture: { 13: option('Tokyo'), 1: option('Hokkaido'), 2: option('Aomori', false) } },
    '',
    'Lives in: Hokkaido, Tokyo',
  ],
  ['options that are all off', { prefecture: { 13: option('Tokyo', false) } }, '', ''],
  [
    'several filters in their own order',
    { onlineTrue: on, job: { 2: option('Nurse') }, age: { from: '20', to: '30' } },
    'cats',
    'cats, 20~30, Nurse, Online or not',
  ],
];

test.each(cases)('%s', (_, filters, text, summary) => {
  expect(searchSummary(filters, { text }, CountryCode.JP)).toBe(summary);
});

test('movies are a filter in Japan only', () => {
  const summaryIn = (country: CountryCode) =>
    searchSummary({ profileMoviesCountPresent: on }, { text: '' }, country);
  expect(summaryIn(CountryCode.JP)).not.toBe('');
  expect(summaryIn(CountryCode.ID)).toBe('');
});
