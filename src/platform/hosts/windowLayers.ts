/** How to leave each, in the order in which they were opened. */
const open = new Set<() => void>();
const listeners = new Set<() => void>();
let timesLeft = 0;
const tell = () => listeners.forEach((listener) => listener());

/** What the client shows above its screens. */
export const windowLayers = {
  /** An iPhone's own action sheet would open below them. */
  areOpen: () => open.size > 0,
  /** Returns how to stop. */
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Closes whatever the back button would, before another screen is led to. */
  leave() {
    timesLeft += 1;
    [...open].reverse().forEach((goBack) => goBack());
  },
  /** Returns how to learn whether the member has been led away since. */
  untilLeft() {
    const before = timesLeft;
    return () => timesLeft !== before;
  },
  /** Returns how to say that it has gone. */
  add(goBack: () => void) {
    const layer = () => goBack();
    open.add(layer);
    tell();
    return () => {
      open.delete(layer);
      tell();
    };
  },
};
