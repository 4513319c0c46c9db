const ids: string[] = [];
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((listener) => listener());

/** Who makes room for the keyboard: the one that was opened last. */
export const spaces = {
  /** Returns how to leave again. */
  add(id: string) {
    ids.push(id);
    tell();
    return () => {
      ids.splice(ids.indexOf(id), 1);
      tell();
    };
  },
  last: () => ids.at(-1),
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
