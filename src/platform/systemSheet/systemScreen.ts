import { duringSystemSheet } from './systemSheet';

let open = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  open += by;
  listeners.forEach((listener) => listener());
}

/**
 * What comes over the client, such as the system's photo picker. On iPhones, whatever the client shows above its
 * screens would cover it, and makes way meanwhile.
 */
export const systemScreen = {
  isOpen: () => open > 0,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Something of the client's own has come over all the rest; returns how to say that it has gone. */
  add() {
    change(1);
    return () => change(-1);
  },
  async during<T>(work: () => Promise<T>): Promise<T> {
    const close = systemScreen.add();
    try {
      return await duringSystemSheet(work);
    } finally {
      close();
    }
  },
};
