/** With so many points or less, a man is offered more. */
export const LackOfPoints = 30;
