/** Lets no key press what lies below the guard. Returns how to end it. */
export type HoldKeys = (guard: unknown, isLeaving: boolean) => () => void;

/** Lets a press that begins on the guard choose nothing, nor one of its first milliseconds, however late it's noticed. */
export type HoldTouch = (guard: unknown, ms: number) => void;
