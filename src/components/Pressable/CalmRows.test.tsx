import { fireEvent, render, screen } from '@testing-library/react-native';

import { List, type ListProps } from '@/components/List/List';
import { Text } from '@/components/Text/Text';

import { Pressable } from './Pressable';

/** Its first row is the one under the finger. */
const mockFirstRow = ({ data, renderItem }: ListProps<unknown>) =>
  data?.length ? renderItem?.({ item: data[0], index: 0, target: 'Cell' }) : null;
jest.mock('@shopify/flash-list', () => ({ FlashList: (props: ListProps<unknown>) => mockFirstRow(props) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes the second of two hurried taps for none, when the first one let a row leave', async () => {
  const press = jest.fn();
  const rows = (count: number) => (
    <List
      data={Array.from({ length: count })}
      renderItem={() => (
        <Pressable onPress={press}>
          <Text>Skip</Text>
        </Pressable>
      )}
    />
  );
  const { rerender } = await render(rows(3));
  const tap = () => fireEvent.press(screen.getByRole('button'));
  await tap();
  await rerender(rows(2));
  await tap();
  expect(press).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(600);
  await tap();
  await rerender(rows(9));
  await tap();
  expect(press).toHaveBeenCalledTimes(3);
  // A search that begins anew.
  await rerender(rows(0));
  await rerender(rows(5));
  await tap();
  expect(press).toHaveBeenCalledTimes(4);
});

it.each([
  ['somebody new comes in before them', [1, 2], [3, 1, 2], false],
  ['the second one moves to the front', [1, 2, 3], [2, 1, 3], false],
  ['more come at the end', [1, 2], [1, 2, 3], true],
  ['the first ones come', [], [1, 2], true],
])('where members stand, and %s, from %j to %j, a tap counts: %s', async (_, before, after, counts) => {
  const press = jest.fn();
  const rows = (members: number[]) => (
    <List
      data={members}
      memberOf={Number}
      renderItem={({ item }) => (
        <Pressable onPress={() => press(item)}>
          <Text>Match</Text>
        </Pressable>
      )}
    />
  );
  const { rerender } = await render(rows(before));
  await rerender(rows(after));
  const tap = () => fireEvent.press(screen.getByRole('button'));
  await tap();
  expect(press).toHaveBeenCalledTimes(counts ? 1 : 0);
  jest.advanceTimersByTime(600);
  await tap();
  expect(press).toHaveBeenLastCalledWith(after[0]);
});
