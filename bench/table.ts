/**
 * Holds one line of the benchmark's result as text ready to print, with the verdict already
 * decided by whoever made it. Printing only lines the texts up and never compares numbers again.
 */
export interface Row {
  what: string;
  measured: string;
  bound: string;
  /** Whether the measurement stays within its bound. */
  kept: boolean;
}

/** Rows about one thing, each a number that has a bound. */
export const rowsAbout =
  (subject: string) =>
  (what: string, measured: number, bound: number, unit: string, digits = 0): Row => ({
    what: `${subject}: ${what}`,
    measured: `${measured.toFixed(digits)} ${unit}`,
    bound: `${bound} ${unit}`,
    kept: measured <= bound,
  });

export function printTable(rows: Row[]): void {
  const cells = [
    ['what', 'measured', 'bound', ''],
    ...rows.map(({ what, measured, bound, kept }) => [what, measured, bound, kept ? 'kept' : 'EXCEEDED']),
  ];
  // The headings count as well, so a column is never narrower than its title.
  const widths = [0, 1, 2, 3].map((column) => Math.max(...cells.map((row) => row[column]!.length)));
  for (const row of cells)
    console.log(
      row
        .map((cell, column) => cell.padEnd(widths[column]!))
        .join('  ')
        .trimEnd(),
    );
}

/**
 * Sorts a copy. Of an even number it takes the upper middle one: 3 for 4, 1, 3, 2. `values` must
 * not be empty.
 */
export const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;
