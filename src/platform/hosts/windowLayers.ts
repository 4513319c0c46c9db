let open = 0;

/** Counts what the client shows above its screens: an iPhone's own action sheet would open below it. */
export const windowLayers = {
  areOpen: () => open > 0,
  /** Returns how to say that it has gone. */
  add() {
    open += 1;
    return () => {
      open -= 1;
    };
  },
};
