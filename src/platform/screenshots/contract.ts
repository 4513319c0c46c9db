/** Tells of every screenshot while the client is in front; gives the function that ends it. */
export type OnScreenshot = (listener: () => void) => () => void;
