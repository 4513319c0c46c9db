/** What a secret is called, in any spelling: `auth_token`, `authToken`, "X-Auth-Token". */
const secretName = String.raw`[\w-]*(?:token|password|passcode|authorization|cookie)\w*|(?:\w*_)?(?:pin|code)`;
/** With its quotation marks, which are escaped in a text within a text. */
const value = String.raw`"(?:\\.|[^"\\])*"|'(?:\\.|[^'\\])*'|\\+"[^]*?\\+"|(?:(?:bearer|basic)\s+)?[^\s&"',;}\\]+`;

const query = /([a-z][a-z\d+.-]*:\/\/[^\s"'?#]*)[?#][^\s"']*/gi;
const secret = new RegExp(String.raw`\b(${secretName})(\\*["']?\s*[:=]\s*)(?:${value})`, 'gi');
const onlySecretName = new RegExp(`^(?:${secretName})$`, 'i');

/** Logins travel in the queries of addresses, in forms, headers and records: none ever reaches a report. */
export const scrub = (text: string): string => text.replace(query, '$1').replace(secret, '$1$2…');

/** The same value with every text in it scrubbed. */
export function scrubbed<T>(value: T, depth = 0): T {
  if (typeof value === 'string') return scrub(value) as T;
  if (typeof value !== 'object' || value === null || depth > 5) return value;
  if (Array.isArray(value)) return value.map((item: unknown) => scrubbed(item, depth + 1)) as T;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) => [
      key,
      typeof item === 'string' && onlySecretName.test(key) ? '…' : scrubbed(item, depth + 1),
    ]),
  ) as T;
}

export const toError = (error: unknown): Error => (error instanceof Error ? error : new Error(String(error)));
