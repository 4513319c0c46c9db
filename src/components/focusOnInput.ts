import type { RefObject } from 'react';

/** A handler that moves the keyboard to another field. */
export const focusOnInput = (ref: RefObject<{ focus(): void } | null>) => () => ref.current?.focus();
