import type { Fields } from './fields.ts';

/** Pages are counted from 1; no number asks for the first. */
export const pageNumber = (query: Fields): number => Math.max(1, Math.floor(query.number('page') ?? 1));

export function pageOf<Row>(rows: readonly Row[], query: Fields, size: number): Row[] {
  const page = pageNumber(query);
  return rows.slice((page - 1) * size, page * size);
}
