/** Phones take no presses while one screen slides over the other. */
export const SecondPress = () => null;
