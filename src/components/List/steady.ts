import { createContext, use, useState } from 'react';

/** Whether members read the rows of a list: what came or went above them by itself would move them under a finger. */
export const RowsAreRead = createContext(false);

/** The value as it was before it was held. */
export function useHeld<Value>(value: Value, isHeld: boolean): Value {
  const [held, hold] = useState({ value, isHeld: false });
  const now = isHeld && held.isHeld ? held : { value, isHeld };
  if (now.value !== held.value || now.isHeld !== held.isHeld) hold(now);
  return now.value;
}

/**
 * For what stands above a list's rows: whether it has room there. That changes only while nobody reads the rows, such
 * as before they are there, or until the member comes back to them.
 */
export const useRoom = (isWanted: boolean): boolean => useHeld(isWanted, use(RowsAreRead));
