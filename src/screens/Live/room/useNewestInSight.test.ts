import { act, renderHook } from '@testing-library/react-native';

import { useNewestInSight } from './useNewestInSight';

/** A scroller of 200 points that holds 1000. */
const at = (y: number) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 300, height: 1000 },
      layoutMeasurement: { width: 300, height: 200 },
    },
  }) as never;

it('keeps the newest in sight, though its own scrolling is told late, until a finger leads away', async () => {
  const scrollToEnd = jest.fn();
  const { result, rerender } = await renderHook(useNewestInSight, { initialProps: false });
  result.current.ref.current = { scrollToEnd } as never;
  const isFollowed = () => {
    scrollToEnd.mockClear();
    result.current.onContentSizeChange();
    return scrollToEnd.mock.calls.length > 0;
  };
  const scrolls = (y: number) => act(async () => result.current.onScroll(at(y)));
  expect(isFollowed()).toBe(true);
  await scrolls(760);
  expect(isFollowed()).toBe(true);

  result.current.onTouchMove();
  await scrolls(500);
  expect(isFollowed()).toBe(false);
  await scrolls(800);
  expect(isFollowed()).toBe(true);

  result.current.onTouchMove();
  await scrolls(500);
  await rerender(true);
  expect(isFollowed()).toBe(true);
});
