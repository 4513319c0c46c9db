/** Logins travel in the queries of addresses, so no query ever reaches a report. */
export const scrub = (text: string): string =>
  text
    .replace(/([a-z][a-z\d+.-]*:\/\/[^\s"'?#]*)[?#][^\s"']*/gi, '$1')
    .replace(/\b((?:\w*_)?(?:token|password|pin|code))=[^\s&"']*/gi, '$1=…');

/** The same value with every text in it scrubbed. */
export function scrubbed<T>(value: T, depth = 0): T {
  if (typeof value === 'string') return scrub(value) as T;
  if (typeof value !== 'object' || value === null || depth > 5) return value;
  if (Array.isArray(value)) return value.map((item: unknown) => scrubbed(item, depth + 1)) as T;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [key, scrubbed(item, depth + 1)]),
  ) as T;
}

export const toError = (error: unknown): Error => (error instanceof Error ? error : new Error(String(error)));
