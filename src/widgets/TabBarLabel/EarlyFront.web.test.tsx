/*
 * Plays a touch on the window and moves an animated place by hand, then checks which tabs were
 * brought to the front.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { act, fireEvent, render } from '@testing-library/react';
import { Animated } from 'react-native';

import { EarlyFront } from './EarlyFront';

it.each([
  ['turned to by a finger', 0, [0.5, 0.95], ['B']],
  ['held by it', 0, [], []],
  ['on the way to a pressed tab', 2, [0.95], []],
])('a list %s', (_, index, placesAfter, fronts) => {
  const place = new Animated.Value(0);
  const dispatch = jest.fn();
  const bar = (front: number) =>
    ({
      state: { index: front, routes: ['A', 'B', 'C'].map((name) => ({ key: name, name })) },
      navigation: { dispatch },
      position: place,
    }) as unknown as MaterialTopTabBarProps;
  const { rerender } = render(<EarlyFront {...bar(0)} />);
  fireEvent(window, new Event('pointerdown'));
  // The place is close to B, but the finger is still down, so nothing may be dispatched yet.
  act(() => place.setValue(0.98));
  fireEvent(window, new Event('pointerup'));
  rerender(<EarlyFront {...bar(index)} />);
  // 0.5 is too far from any list, while 0.95 is within 0.1 of B. In the last case the index has
  // already left 0, so 0.95 is ignored.
  act(() => placesAfter.forEach((next) => place.setValue(next)));
  expect(dispatch.mock.calls.map(([action]) => action.payload.name)).toEqual(fronts);
});
