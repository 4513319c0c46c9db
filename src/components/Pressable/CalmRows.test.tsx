import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text/Text';

import { CalmRows } from './CalmRows';
import { Pressable } from './Pressable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes the second of two hurried taps for none, when the first one let a row leave', async () => {
  const press = jest.fn();
  const rows = (count: number) => (
    <CalmRows count={count}>
      <Pressable onPress={press}>
        <Text>Skip</Text>
      </Pressable>
    </CalmRows>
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
