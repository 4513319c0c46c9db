/** Names what doesn't hold, so that one run tells all of it. */
export const missing = (expected: Record<string, boolean>): string[] =>
  Object.keys(expected)
    .filter((what) => !expected[what])
    .map((what) => `missing: ${what}`);
