/** A source of chance that gives the same run for the same seed. */
export class Dice {
  private state: number;
  private readonly decks = new Map<readonly unknown[], unknown[]>();

  constructor(seed: number) {
    this.state = seed >>> 0;
  }

  /** At least 0 and below 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  chance(probability: number): boolean {
    return this.next() < probability;
  }

  between(from: number, to: number): number {
    return from + this.next() * (to - from);
  }

  /** A whole number, both ends included. */
  whole(from: number, to: number): number {
    return Math.floor(this.between(from, to + 1));
  }

  /** Bell-shaped around `mean`, never outside of the bounds. */
  bell(mean: number, deviation: number, from: number, to: number): number {
    for (;;) {
      const value = Math.round(mean + (this.next() + this.next() + this.next() - 1.5) * 2 * deviation);
      if (value >= from && value <= to) return value;
    }
  }

  pick<T>(pool: readonly T[]): T {
    const picked = pool[Math.floor(this.next() * pool.length)];
    if (picked === undefined) throw new Error('nothing to pick from');
    return picked;
  }

  some<T>(pool: readonly T[], count: number): T[] {
    return this.shuffled(pool).slice(0, count);
  }

  /** Picks by weight: rows of an option and its share. */
  weighted<T>(rows: readonly (readonly [T, number])[]): T {
    let rest = this.next() * rows.reduce((sum, row) => sum + row[1], 0);
    for (const [option, weight] of rows) {
      rest -= weight;
      if (rest < 0) return option;
    }
    return this.pick(rows)[0];
  }

  /**
   * Deals from the pool like cards, so that nothing comes twice before everything came once. Gives
   * undefined when nothing fits.
   */
  deal<T>(pool: readonly T[], fits: (option: T) => boolean = () => true): T | undefined {
    let deck = this.decks.get(pool) as T[] | undefined;
    if (!deck?.some(fits)) {
      deck = [...(deck ?? []), ...this.shuffled(pool)];
      this.decks.set(pool, deck);
    }
    const at = deck.findIndex(fits);
    return at < 0 ? undefined : deck.splice(at, 1)[0];
  }

  private shuffled<T>(pool: readonly T[]): T[] {
    return pool
      .map((option) => ({ option, order: this.next() }))
      .sort((one, other) => one.order - other.order)
      .map(({ option }) => option);
  }
}
