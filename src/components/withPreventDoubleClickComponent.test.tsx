/*
 * Presses a wrapped `Pressable` at faked times and looks at which presses came through, and with
 * what event.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Pressable } from './Pressable/Pressable';
import { withPreventDoubleClickComponent } from './withPreventDoubleClickComponent';

const Tile = withPreventDoubleClickComponent(Pressable);

it('takes a hurried double tap for one, and hands everything else on', async () => {
  const press = jest.fn();
  await render(<Tile accessibilityLabel="Open" onPress={press} />);
  const now = jest.spyOn(performance, 'now');
  // 1200 is dropped, 200 after the first. 1600 counts, being 600 after the last accepted press,
  // though only 400 after the dropped one.
  for (const time of [1000, 1200, 1600]) {
    now.mockReturnValue(time);
    await fireEvent.press(screen.getByRole('button', { name: 'Open' }), { time });
  }
  expect(press.mock.calls).toMatchObject([[{ time: 1000 }], [{ time: 1600 }]]);
  now.mockRestore();
});
