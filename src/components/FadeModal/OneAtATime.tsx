import { createContext, use, useEffect, useId, useState, useSyncExternalStore, type ReactNode } from 'react';

/** Who waits to be shown, the one whose turn it is first. */
class Turns {
  #waiting: readonly string[] = [];
  readonly #listeners = new Set<() => void>();

  first = () => this.#waiting[0];

  subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /** Returns how to leave again. */
  join(id: string) {
    this.#set([...this.#waiting, id]);
    return () => this.#set(this.#waiting.filter((other) => other !== id));
  }

  #set(waiting: readonly string[]) {
    this.#waiting = waiting;
    this.#listeners.forEach((listener) => listener());
  }
}

const TurnsContext = createContext<Turns | undefined>(undefined);

const never = () => () => {};

/** Whether a modal that wants to be seen, or still is, may be: always, unless others stand before it. */
export function useTurn(isBusy: boolean): boolean {
  const turns = use(TurnsContext);
  const id = useId();
  useEffect(() => (isBusy ? turns?.join(id) : undefined), [turns, id, isBusy]);
  return useSyncExternalStore(turns?.subscribe ?? never, () => !turns || turns.first() === id);
}

/**
 * The modals inside open one after another, in the order in which they ask to: each waits until the one
 * before it has gone.
 */
export function OneAtATime({ children }: { children: ReactNode }) {
  const [turns] = useState(() => new Turns());
  return <TurnsContext value={turns}>{children}</TurnsContext>;
}
