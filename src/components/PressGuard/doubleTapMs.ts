/** Nobody reads and answers quicker: such a press is the second of a double one. */
export const doubleTapMs = 400;
