import type { RefObject } from 'react';

import type { ListHandle, ListProps } from '@/components/List/List';

/** Tells how far a wheel is turned whenever it rests after a hand has moved it, never after its own scrolling. */
export type UseTurning = (
  list: RefObject<ListHandle<string> | null>,
  /** Where each value stands in the middle. */
  places: number[],
  onRest: (offset: number) => void,
) => Partial<ListProps<string>>;
