/**
 * What the client draws itself because the system has no such thing (alerts in a browser, action
 * sheets there and on Android). One is shown at a time; the host component draws the first.
 */
export type Queued<T> = T & { readonly id: number };

export interface Queue<T> {
  add(item: T): void;
  first(): Queued<T> | undefined;
  /** Whether it was still there: of two quick answers only the first one counts. */
  remove(id: number): boolean;
  subscribe(listener: () => void): () => void;
}

export function createQueue<T extends object>(): Queue<T> {
  let items: readonly Queued<T>[] = [];
  let lastId = 0;
  const listeners = new Set<() => void>();
  const change = (next: readonly Queued<T>[]) => {
    items = next;
    listeners.forEach((listener) => listener());
  };
  return {
    add: (item) => change([...items, { ...item, id: ++lastId }]),
    first: () => items[0],
    remove(id) {
      const left = items.filter((item) => item.id !== id);
      if (left.length === items.length) return false;
      change(left);
      return true;
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
