import { duringSystemSheet } from './systemSheet';

let open = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  open += by;
  listeners.forEach((listener) => listener());
}

/**
 * Screens of the system's own that come over the client's, such as its photo picker. On iPhones, whatever the
 * client shows above its screens would cover them, and makes way meanwhile.
 */
export const systemScreen = {
  isOpen: () => open > 0,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  async during<T>(work: () => Promise<T>): Promise<T> {
    change(1);
    try {
      return await duringSystemSheet(work);
    } finally {
      change(-1);
    }
  },
};
