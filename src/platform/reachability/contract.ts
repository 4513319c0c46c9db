/** Tells the state at once and then every change; undefined while the system doesn't know yet. */
export type OnReachabilityChange = (listener: (connected: boolean | undefined) => void) => () => void;
