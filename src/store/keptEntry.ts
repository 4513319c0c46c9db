/** How a slice stands in the phone's storage: its fields, and the version of their shape. */
type Slice = Record<string, unknown>;

const versionField = '@version';

export const writeEntry = (fields: Slice, version: number | undefined): string =>
  JSON.stringify({ [versionField]: version, ...fields });

/** What an entry holds; nothing where a client wrote it that knew the slice in another shape. */
export function readEntry(text: string, version: number | undefined): Slice {
  const { [versionField]: written, ...fields } = JSON.parse(text) as Slice;
  return written === version ? fields : {};
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Whether a kept value can stand where `initial` does. It finds what changes most often, such as a list that
 * has become a record; the rest takes a new version.
 */
export function fits(initial: unknown, kept: unknown): boolean {
  if (initial === undefined || initial === null || kept === undefined || kept === null) return true;
  if (kindOf(initial) !== kindOf(kept)) return false;
  if (kindOf(initial) !== 'object') return true;
  return Object.entries(initial).every(([field, value]) => fits(value, (kept as Slice)[field]));
}
