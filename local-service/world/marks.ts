/** What a member keeps about another one without telling: one mark of each kind, or none. */
export type Mark =
  /** The conversation stands on top of the list. */
  | 'pinned'
  /** The conversation is out of the list. */
  | 'hidden'
  /** The match is no news any more. */
  | 'seen match'
  /** The notice about the other one's yellow card was read. */
  | 'read yellow card'
  /** The member wants to hear of the other one's lives. */
  | 'follows lives';

export class Marks {
  readonly #marks = new Map<string, Set<number>>();

  #of(kind: Mark, keeper: number): Set<number> {
    const key = `${keeper} ${kind}`;
    const marks = this.#marks.get(key) ?? new Set();
    this.#marks.set(key, marks);
    return marks;
  }

  set(kind: Mark, keeper: number, about: number, on: boolean): void {
    if (on) this.#of(kind, keeper).add(about);
    else this.#of(kind, keeper).delete(about);
  }

  has(kind: Mark, keeper: number, about: number): boolean {
    return this.#of(kind, keeper).has(about);
  }

  /** Whom the member marked, the newest first. */
  about(kind: Mark, keeper: number): number[] {
    return [...this.#of(kind, keeper)].reverse();
  }
}
