import type { OtherWindows } from './contract';

/** A phone shows the client once. */
export const otherWindows: OtherWindows = {
  tell: () => undefined,
  onNews: () => undefined,
  startAnew: () => undefined,
};
