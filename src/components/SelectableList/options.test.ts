/*
 * Checks how options are put in order and when the limit lets a further one be ticked. Each
 * ordering case compares only the ids that come out; the case of a repeated id compares whole
 * options, as there the name tells which one stayed.
 */
import { acceptsMore, rowsOf, type OptionSource, type SelectableOption } from './options';

const option = (id: number | string, more: Partial<SelectableOption> = {}): SelectableOption => ({
  id,
  name: `${id}`,
  ...more,
});

/**
 * A missing sort key counts as infinity and so comes last. In the third case 4 and 3 lead with
 * `sort_order` 1 and 2, then 2 follows for its `sortOrder`, and 1, without keys, ends the list.
 */
const cases: [what: string, data: OptionSource<SelectableOption> | undefined, ids: (number | string)[]][] = [
  ['no data', undefined, []],
  ['no sort keys: rising id', [option(13), option(2), option(1)], [1, 2, 13]],
  [
    'sort_order before sortOrder, keyed options before others',
    [option(1), option(2, { sortOrder: 1 }), option(3, { sort_order: 2 }), option(4, { sort_order: 1 })],
    [4, 3, 2, 1],
  ],
  [
    'equal sort_order: sortOrder decides, then id',
    [
      option(9, { sort_order: 1, sortOrder: 2 }),
      option(8, { sort_order: 1, sortOrder: 2 }),
      option(7, { sort_order: 1 }),
      option(10, { sort_order: 1, sortOrder: 1 }),
    ],
    [10, 8, 9, 7],
  ],
  [
    'a map keyed by something else',
    { ID: option(2, { sort_order: 2 }), JP: option(1, { sort_order: 1 }) },
    [1, 2],
  ],
  ['text ids after numbers, as they came', [option('b'), option('a'), option(3)], [3, 'b', 'a']],
];

test.each(cases)('%s', (_, data, ids) => {
  expect(rowsOf(data).map(({ id }) => id)).toEqual(ids);
});

test('of two options with one id the later one is shown', () => {
  expect(rowsOf([option(1, { name: 'old' }), option(1, { name: 'new' })])).toEqual([
    option(1, { name: 'new' }),
  ]);
});

test.each([
  [undefined, 5, true],
  [0, 5, true],
  [3, 2, true],
  [3, 3, false],
  [3, 4, false],
])('with a limit of %s and %d ticks a further one is accepted: %s', (limit, ticks, accepted) => {
  // Ids start at 0, so 2 ticks mean that rows 0 and 1 are selected.
  const rows = Array.from({ length: 6 }, (_, id) => option(id, { isSelected: id < ticks }));
  expect(acceptsMore(rows, limit)).toBe(accepted);
});
