/** The chat room of two members; the service names it by both, the smaller number first. */
export const roomIdOf = (one: number, other: number): string =>
  one < other ? `${one}+${other}` : `${other}+${one}`;
