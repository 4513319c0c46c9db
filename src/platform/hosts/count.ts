/** How many of something there are at the moment, for whoever draws something while there are any. */
export function createCount() {
  let count = 0;
  const listeners = new Set<() => void>();
  const change = (by: number) => {
    count += by;
    listeners.forEach((listener) => listener());
  };
  const add = () => {
    change(1);
    return () => change(-1);
  };
  return {
    isAny: () => count > 0,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Returns how to say that it has gone. */
    add,
    async during<T>(work: () => Promise<T>): Promise<T> {
      const end = add();
      try {
        return await work();
      } finally {
        end();
      }
    },
  };
}
