/**
 * Keeps the colour names as values and as a type of the same name, so a plain 'Red' fits too.
 */
export const ButtonColorType = { Default: 'Default', Red: 'Red' } as const;
export type ButtonColorType = (typeof ButtonColorType)[keyof typeof ButtonColorType];
