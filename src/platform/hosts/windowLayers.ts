/** How to leave each, in the order in which they were opened. */
const open = new Set<() => void>();

/** What the client shows above its screens. */
export const windowLayers = {
  /** An iPhone's own action sheet would open below them. */
  areOpen: () => open.size > 0,
  /** Closes whatever the back button would, before another screen is led to. */
  leave: () => [...open].reverse().forEach((goBack) => goBack()),
  /** Returns how to say that it has gone. */
  add(goBack: () => void) {
    const layer = () => goBack();
    open.add(layer);
    return () => void open.delete(layer);
  },
};
