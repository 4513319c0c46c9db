import { idsOfNames, rowsOf } from './rows';

const area = (id: number, name: string) => ({ id, name, sortOrder: id });
const groups = [
  { ...area(1, 'Tokyo'), children: [area(5, 'Ebisu'), area(9, 'Chuo')] },
  { ...area(2, 'Osaka'), children: [area(7, 'Chuo')] },
  { ...area(3, 'Online'), children: [] },
];

it('shows the areas of open groups below them', () => {
  const shown = (...open: number[]) => rowsOf(groups, new Set(open)).map(({ name }) => name);
  expect(shown()).toEqual(['Tokyo', 'Osaka', 'Online']);
  expect(shown(1, 3)).toEqual(['Tokyo', 'Ebisu', 'Chuo', 'Osaka', 'Online']);
});

it.each([
  ['', []],
  ['Ebisu', [5]],
  ['Chuo,Ebisu', [5, 9]],
  ['Online,Tokyo,Nowhere', [3]],
])('finds the areas of a profile that names "%s"', (names, ids) => {
  expect(idsOfNames(groups, names)).toEqual(ids);
});
