/** How the service wants the button to the day's deck: fresh, begun, or not at all. */
export const ShowType = { Green: 'green', Orange: 'orange', Hide: 'hide' } as const;
