import { createContext, use, useState, useSyncExternalStore } from 'react';

type Listener = () => void;

/** Whether a list stands at its top, for what lies above its rows. */
export class ListTop {
  #isAtTop = true;
  readonly #listeners = new Set<Listener>();

  readonly isAtTop = () => this.#isAtTop;

  readonly subscribe = (listener: Listener) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  scrolledTo(offset: number): void {
    const isAtTop = offset < 8;
    if (isAtTop === this.#isAtTop) return;
    this.#isAtTop = isAtTop;
    this.#listeners.forEach((listener) => listener());
  }
}

export const ListTopContext = createContext(new ListTop());

/**
 * The value as it was when the list stood at its top: what comes or goes above the rows meanwhile would move
 * them while they are being read.
 */
export function useFromTop<Value>(value: Value): Value {
  const top = use(ListTopContext);
  const isAtTop = useSyncExternalStore(top.subscribe, top.isAtTop, top.isAtTop);
  const [held, setHeld] = useState(value);
  if (isAtTop && held !== value) setHeld(value);
  return isAtTop ? value : held;
}
