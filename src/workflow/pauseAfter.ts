const shortestPauseMs = 1000;
const longestPauseMs = 30_000;

/** How long to wait before a next try. Spread, so that a service that comes back isn't met by everybody at once. */
export const pauseAfter = (failures: number) =>
  Math.min(longestPauseMs, shortestPauseMs * 2 ** (failures - 1)) * (0.5 + Math.random() / 2);
