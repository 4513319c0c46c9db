/** Phones are used by finger. */
export const teachMouse = (): void => undefined;
