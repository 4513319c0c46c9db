import type { ZodType } from 'zod';

/** What the service sends, spelt as it spells it. */
export type Wire = Record<string, unknown>;

/** Whatever came, as fields to read; something else has none. */
export const wire = (value: unknown): Wire =>
  typeof value === 'object' && value !== null ? (value as Wire) : {};

/**
 * The record's own fields under our spelling: `unread_count` becomes `unreadCount`. Records within it stay as
 * they are, since some are passed on unread.
 */
export const camel = (value: unknown): Wire =>
  Object.fromEntries(
    Object.entries(wire(value)).map(([name, field]) => [
      name.replace(/(?!^)_+([^_])/g, (_, letter: string) => letter.toUpperCase()),
      field,
    ]),
  );

/** A record's shape, built when the first reply is checked: most runs never need most of them. */
export interface RecordShape<T> {
  name: string;
  schema: () => ZodType<T>;
}

export function record<T>(name: string, build: () => ZodType<T>): RecordShape<T> {
  let built: ZodType<T> | undefined;
  return { name, schema: () => (built ??= build()) };
}

/**
 * The value as the record it should be, or nothing. Development and test builds say which field was
 * wrong, never what stood in it.
 */
export function parseRecord<T>(shape: RecordShape<T>, value: unknown): T | undefined {
  const checked = shape.schema().safeParse(value);
  if (checked.success) return checked.data;
  if (process.env.EXPO_PUBLIC_STRICT === 'true' || __DEV__) {
    const fields = checked.error.issues.map((issue) => `${issue.path.join('.') || '(all)'} ${issue.code}`);
    // oxlint-disable-next-line no-console -- the one place where a wrong reply shows itself
    console.error(`Reply is no ${shape.name}: ${fields.join(', ')}`);
  }
  return undefined;
}

/** A reply that isn't what was asked for: to the member, the request failed. */
export class UnexpectedReply extends Error {
  constructor(readonly record: string) {
    super(`The service's reply is no ${record}`);
  }
}

/** As `parseRecord`, for callers that treat a wrong reply as any other failure. */
export function requireRecord<T>(shape: RecordShape<T>, value: unknown): T {
  const checked = parseRecord(shape, value);
  if (checked === undefined) throw new UnexpectedReply(shape.name);
  return checked;
}

export interface Rows<T> {
  rows: T[];
  /** How many the service sent, those that were left out included: paging goes by it. */
  sent: number;
}

/** A list's rows, each checked by itself: a wrong one is left out, never the list. No list at all is a failure. */
export function requireRows<T>(
  shape: RecordShape<T>,
  list: unknown,
  read: (row: Wire) => unknown = camel,
): Rows<T> {
  if (!Array.isArray(list)) throw new UnexpectedReply(`list of ${shape.name}`);
  return {
    rows: list.flatMap((row: unknown) => parseRecord(shape, read(wire(row))) ?? []),
    sent: list.length,
  };
}
