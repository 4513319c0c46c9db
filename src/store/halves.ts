/**
 * A long field is kept as two entries: what the first screen shows of it, and the rest, which is read once something is
 * painted. Both carry the same mark; halves that don't belong together count as nothing kept.
 */
import { readEntry, writeEntry } from './keptEntry';

type Slice = Record<string, unknown>;

export interface Halves {
  /** What the first screen needs, and what can wait; nothing where it is short. */
  cut(slice: never, field: string): { first: unknown; rest: unknown } | undefined;
  /** Whether the first screen needs the rest all the same, as when its member had moved on since. */
  needsRest(slice: never, field: string): boolean;
  /**
   * Puts both together. The first half may have changed since, or given way to another value. Where the rest is lost,
   * which is undefined, the field starts afresh.
   */
  complete(first: unknown, rest: unknown): unknown;
}

/** A first half that stands in the store without the other one. */
export interface Half {
  name: string;
  field: string;
  key: string;
  mark: string;
}

const markField = '@half';
const restKey = (key: string) => `${key}/rest`;

let marks = 0;
const newMark = () => `${Date.now()}.${(marks += 1)}`;

/** The entries that hold the field, by their keys; null where there must be none. */
export function entriesOf(
  { cut }: Halves,
  slice: Slice,
  [field, key]: readonly [string, string],
  version?: number,
): [string, string | null][] {
  const halves = cut(slice as never, field);
  if (!halves) {
    return [
      [key, writeEntry({ [field]: slice[field] }, version)],
      [restKey(key), null],
    ];
  }
  const mark = newMark();
  return [
    [key, writeEntry({ [field]: halves.first, [markField]: mark }, version)],
    [restKey(key), writeEntry({ [field]: halves.rest, [markField]: mark }, version)],
  ];
}

/** The mark of a first half, taken out of its entry. */
export function takeMark(entry: Slice): string | undefined {
  const mark = entry[markField];
  delete entry[markField];
  return typeof mark === 'string' ? mark : undefined;
}

export async function readRest(
  getItem: (key: string) => Promise<string | null>,
  { field, key, mark }: Half,
  version?: number,
): Promise<unknown> {
  const text = await getItem(restKey(key));
  const entry = text ? readEntry(text, version) : {};
  if (takeMark(entry) !== mark) throw new Error(`The halves of "${key}" are of different times.`);
  return entry[field];
}
