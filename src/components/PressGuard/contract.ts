/** Lets no key press what lies below the guard. Returns how to end it. */
export type HoldKeys = (guard: unknown, isLeaving: boolean) => () => void;

/** Lets a touch that begins on the guard press nothing, however late it ends. */
export type HoldTouch = (guard: unknown) => void;
