import { renderHook } from '@testing-library/react-native';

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
  const { result, rerender } = await renderHook<
    ReturnType<typeof useNewestInSight>,
    { newest: number; isSending?: boolean }
  >(({ newest, isSending = false }) => useNewestInSight(newest, isSending), { initialProps: { newest: 1 } });
  result.current.ref.current = { scrollToEnd } as never;
  const follows = async (props: { newest: number; isSending?: boolean }) => {
    scrollToEnd.mockClear();
    await rerender(props);
    return scrollToEnd.mock.calls.length > 0;
  };
  expect(await follows({ newest: 2 })).toBe(true);
  result.current.onScroll(at(760));
  expect(await follows({ newest: 3 })).toBe(true);

  result.current.onTouchMove();
  result.current.onScroll(at(500));
  expect(await follows({ newest: 4 })).toBe(false);
  result.current.onScroll(at(800));
  expect(await follows({ newest: 5 })).toBe(true);

  result.current.onTouchMove();
  result.current.onScroll(at(500));
  expect(await follows({ newest: 5, isSending: true })).toBe(true);
});
