/** Whether the phone's owner asked it for less motion. */
export interface ReducedMotion {
  isWanted: () => boolean;
  /** Calls `listener` whenever that changes, until the returned function is called. */
  subscribe: (listener: () => void) => () => void;
}
