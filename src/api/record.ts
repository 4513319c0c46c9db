import type { ZodType } from 'zod';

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
