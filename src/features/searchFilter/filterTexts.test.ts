/*
 * Checks the filter catalogue against the helpers that decide who sees a filter and how choices,
 * dates and alerts are worded. The texts are compared in English, as the translation function
 * returns them.
 */
import { Gender } from '@/api/gender';

import { searchFilterData } from './catalogue';
import {
  alertTitleAndBody,
  renderOptionHandler,
  returnDateRangeArray,
  selectedFiltersValue,
} from './filterTexts';
import { SearchFilterOptionsId as Id } from './records';

/**
 * Mimics the filter screen for one viewer: a section stays if its title or at least one of its
 * rows is visible, and a hidden title becomes an empty string.
 */
const shownTo = (viewer: Gender | null) =>
  searchFilterData
    .map(({ group, sexTypeGroup, data }) => ({
      group: renderOptionHandler(viewer, sexTypeGroup) ? group : '',
      rows: data.filter(({ sexType }) => renderOptionHandler(viewer, sexType)).map(({ id }) => id),
    }))
    .filter(({ group, rows }) => group || rows.length > 0);

// Each number is the count of visible rows in one section, so a changed catalogue entry shifts
// exactly one place.
it('offers each sex its own filters, and only the common ones before it is known', () => {
  const counts = (viewer: Gender | null) => shownTo(viewer).map(({ rows }) => rows.length);
  expect(counts(Gender.Woman)).toEqual([1, 2, 9, 4, 4, 1, 5]);
  expect(counts(Gender.Man)).toEqual([1, 4, 6, 3, 4, 4, 2, 3]);
  expect(counts(null)).toEqual([1, 6, 4, 4, 1, 3]);
  expect(shownTo(Gender.Man)[1]?.group).toBe('Photo and Video');
  expect(shownTo(Gender.Woman)[1]?.group).toBe('Photo');
});

// Integer-like keys are listed in rising order whatever the order of writing, so 3 comes before 7.
it('words what was chosen in the order of the options', () => {
  const option = (name: string) => ({ isSelected: true, name });
  expect(selectedFiltersValue({ from: '25', to: '34' }, true)).toBe('25 - 34');
  expect(selectedFiltersValue({ 7: option('B'), 3: option('A') })).toBe('A, B');
});

// Months count from 0, so 11 is December.
it('counts days over the end of a year', () => {
  jest.useFakeTimers({ now: new Date(2024, 11, 30, 23, 30) });
  expect(returnDateRangeArray()).toEqual(['2024-12-30', '2024-12-31', '2025-01-01', '2025-01-02']);
  jest.useRealTimers();
});

const free = 'It is a feature only for Gold members!';

// Only a member who is not free and is paid gets a special text; Age has none and falls back.
it.each([
  [Id.FreeWriting, true, false, free],
  [Id.FreeWriting, true, true, free],
  [Id.FreeWriting, false, false, free],
  [Id.FreeWriting, false, true, 'You can search by Free Writing'],
  [Id.RegisteredWithin3days, false, true, 'You can search for new members.'],
  [Id.LastLogin, false, true, 'You can search for recently logged in users.'],
  [Id.Age, false, true, free],
])('explains %s to a free (%s) or paid (%s) member', (id, isFree, isPaid, header) => {
  expect(alertTitleAndBody(id, isFree, isPaid).header).toBe(header);
});
