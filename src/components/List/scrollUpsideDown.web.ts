import type { FlashListRef } from '@shopify/flash-list';

type Scrollable = Pick<FlashListRef<unknown>, 'getScrollableNode'> | null;

const line = 40;

/** How far up a key leads, in points; `page` is the height of the list. */
const keys: Record<string, (page: number, whole: number) => number> = {
  ArrowUp: () => line,
  ArrowDown: () => -line,
  PageUp: (page) => page - line,
  PageDown: (page) => line - page,
  Home: (_, whole) => whole,
  End: (_, whole) => -whole,
};

/** A browser turns a list upside down for eyes and fingers, but not for the wheel and the keyboard. */
export function scrollUpsideDown(list: Scrollable): (() => void) | undefined {
  const scroller = list?.getScrollableNode() as HTMLElement | undefined;
  if (!scroller) return undefined;
  const turnWheel = (event: WheelEvent) => {
    const isZoom = event.ctrlKey;
    if (isZoom || event.deltaY === 0) return;
    event.preventDefault();
    scroller.scrollTop -= event.deltaY;
  };
  const turnKey = (event: KeyboardEvent) => {
    const way = keys[event.key]?.(scroller.clientHeight, scroller.scrollHeight);
    if (way === undefined || event.defaultPrevented) return;
    event.preventDefault();
    scroller.scrollBy({ top: way, behavior: event.repeat ? 'instant' : 'smooth' });
  };

  // Else a browser sends the keys elsewhere, and scrolls by itself.
  scroller.tabIndex = 0;
  const ending = new AbortController();
  const { signal } = ending;
  scroller.addEventListener('wheel', turnWheel, { signal, passive: false });
  scroller.addEventListener('keydown', turnKey, { signal });
  return () => ending.abort();
}
