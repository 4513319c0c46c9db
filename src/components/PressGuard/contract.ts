/** Lets no key press what lies below the guard. Returns how to end it. */
export type HoldKeys = (guard: unknown, isLeaving: boolean) => () => void;
