/** Everybody who can be a member. */
export const ages = Array.from({ length: 83 }, (_, index) => index + 18);

export const columns = 6;

/** In the order in which they were chosen. */
export type Chosen = readonly number[];

export const toggled = (chosen: Chosen, age: number): Chosen =>
  chosen.includes(age) ? chosen.filter((other) => other !== age) : [...chosen, age];

/** With all ages between the two, whichever comes first. Nothing that was chosen is taken away. */
export const withRange = (chosen: Chosen, from: number, to: number): Chosen => [
  ...chosen,
  ...ages.filter((age) => age >= Math.min(from, to) && age <= Math.max(from, to) && !chosen.includes(age)),
];

/** The age at a place of the grid, which a finger may have left. */
export function ageAt(x: number, y: number, cell: { width: number; height: number }): number | undefined {
  const age = ages[0]! + Math.floor(y / cell.height) * columns + Math.floor(x / cell.width);
  return ages.includes(age) ? age : undefined;
}
