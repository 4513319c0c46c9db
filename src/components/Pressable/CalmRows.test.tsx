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
