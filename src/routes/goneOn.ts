/** Tells that the member does something else without leaving the screen. Phones have all code: there is no time for it. */
export const onGoneOn = (_tell: () => void) => () => {};
