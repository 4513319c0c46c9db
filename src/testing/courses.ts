/**
 * For courses whose every step follows from a seed. `SEED=17 npx jest courses` repeats the one that went wrong,
 * `COURSES=5000` tries many.
 */
const { SEED, COURSES } = process.env;

interface Courses {
  /** What went wrong in one of them. */
  faultsOf: (seed: number) => Promise<string[]>;
  count: number;
  /** Of many thousands, these have shown faults that are hard to meet. */
  rare?: readonly number[];
}

export function itGoesWell(name: string, { faultsOf, count, rare = [] }: Courses): void {
  const seeds = SEED ? [Number(SEED)] : [...Array(Number(COURSES ?? count)).keys(), ...rare];
  it(
    name,
    async () => {
      for (const seed of seeds) expect(await faultsOf(seed)).toEqual([]);
    },
    // Each takes some hundredths of a second, but more on a crowded machine.
    20_000 + seeds.length * 1_000,
  );
}
