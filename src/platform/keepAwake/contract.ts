/** Keeps the screen from going dark until the returned function is called. Whoever can't, does nothing. */
export type KeepAwake = () => () => void;
