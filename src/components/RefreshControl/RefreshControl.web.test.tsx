/*
 * Tests pulling with mouse events: distance, direction and the list's scroll position decide
 * whether a refresh is asked for, and none is while one is running.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ScrollView, Text } from 'react-native';

import { RefreshControl } from './RefreshControl';

/**
 * The press bubbles up from the text to the control's wrapper; moving and letting go are listened
 * for on the window.
 */
function pull(from: number, to: number) {
  fireEvent.mouseDown(screen.getByText('first'), { clientY: from });
  fireEvent.mouseMove(window, { clientY: to, buttons: 1 });
  fireEvent.mouseUp(window);
}

const show = (onRefresh: () => void, refreshing = false) =>
  render(
    <ScrollView
      testID="list"
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    >
      <Text>first</Text>
    </ScrollView>,
  );

// The mark goes half as far as the mouse: 160 pixels give 80, past the 68 needed, while 40 give
// only 20.
it.each([
  ['far enough', 100, 260, 0, 1],
  ['a little', 100, 140, 0, 0],
  ['up', 260, 100, 0, 0],
  ['from the middle of the list', 100, 260, 50, 0],
])('pulling %s', (_, from, to, scrollTop, times) => {
  const onRefresh = jest.fn();
  show(onRefresh);
  screen.getByTestId('list').scrollTop = scrollTop;
  pull(from, to);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});

it('refreshes once at a time', () => {
  const onRefresh = jest.fn();
  show(onRefresh, true);
  pull(100, 260);
  expect(onRefresh).not.toHaveBeenCalled();
});
