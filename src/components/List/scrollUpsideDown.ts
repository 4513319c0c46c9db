import type { FlashListRef } from '@shopify/flash-list';

type Scrollable = Pick<FlashListRef<unknown>, 'getScrollableNode'> | null;

/** Phones turn the scrolling together with the list. */
export const scrollUpsideDown = (_list: Scrollable): (() => void) | undefined => undefined;
