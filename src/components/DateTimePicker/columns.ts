/** The columns that a date is chosen from, in the order and the words of a language. */
export type Part = 'year' | 'month' | 'day';

export interface Column {
  part: Part;
  labels: string[];
  /**
   * The index in labels of the part that the date has now.
   */
  chosen: number;
}

/**
 * In years before the maximum. Both ends count, so a maximum in 2026 gives 121 labels, from 1906
 * to 2026.
 */
const eldest = 120;

/**
 * Day 0 of the next month is the last day of this one: for 1996 and month 1 it gives 29.
 */
const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

const range = (length: number) => Array.from({ length }, (_, index) => index);

const earliest = (maximum: Date) => maximum.getFullYear() - eldest;

/**
 * The date's year must lie within the span that ends with the maximum, or chosen points outside
 * the labels. The day labels are taken from January 2000, which is long enough for any month.
 */
export function columnsOf(date: Date, maximum: Date, locale: string): Column[] {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const label = (part: Part, value: Date) =>
    new Intl.DateTimeFormat(locale, { [part]: part === 'month' ? 'short' : 'numeric' }).format(value);
  const first = earliest(maximum);
  const columns: Record<Part, Column> = {
    year: {
      part: 'year',
      labels: range(eldest + 1).map((index) => label('year', new Date(first + index, 0))),
      chosen: year - first,
    },
    month: {
      part: 'month',
      labels: range(12).map((index) => label('month', new Date(2000, index))),
      chosen: month,
    },
    day: {
      part: 'day',
      labels: range(daysIn(year, month)).map((index) => label('day', new Date(2000, 0, index + 1))),
      chosen: date.getDate() - 1,
    },
  };
  // The formatter's own parts give the order; the separators between them are dropped.
  return new Intl.DateTimeFormat(locale)
    .formatToParts(date)
    .flatMap(({ type }) => (type === 'year' || type === 'month' || type === 'day' ? [columns[type]] : []));
}

/** The date after another choice in one column: never a day that its month lacks, never past the maximum. */
export function withPart(date: Date, part: Part, index: number, maximum: Date): Date {
  const year = part === 'year' ? earliest(maximum) + index : date.getFullYear();
  const month = part === 'month' ? index : date.getMonth();
  const day = part === 'day' ? index + 1 : date.getDate();
  // The day is cut down before the date is made, because Date would roll 31 February 1996 over to
  // 2 March.
  const chosen = new Date(year, month, Math.min(day, daysIn(year, month)));
  // Past the limit the maximum itself is returned, with its time of day; otherwise the date stands
  // at midnight.
  return chosen > maximum ? maximum : chosen;
}
