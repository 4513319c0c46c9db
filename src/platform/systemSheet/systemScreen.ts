import { createCount } from '../hosts/count';
import { duringSystemSheet } from './systemSheet';

const open = createCount();

/**
 * What comes over the client, such as the system's photo picker. On iPhones, whatever the client shows above its
 * screens would cover it, and makes way meanwhile.
 */
export const systemScreen = {
  isOpen: open.isAny,
  subscribe: open.subscribe,
  /** Something of the client's own has come over all the rest; returns how to say that it has gone. */
  add: open.add,
  during: <T>(work: () => Promise<T>): Promise<T> => open.during(() => duringSystemSheet(work)),
};
