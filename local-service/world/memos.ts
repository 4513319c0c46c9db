/** What a member wrote down about another one, for nobody else to read. */
export interface Memo {
  id: number;
  writer: number;
  about: number;
  categoryId: number | null;
  body: string;
  updatedAt: string;
}

export class Memos {
  readonly #memos = new Map<number, Memo>();
  #nextId = 1;

  /** The newest first. */
  of(writer: number): Memo[] {
    // ISO times sort correctly as text; of two memos with the same time the higher id comes first.
    return [...this.#memos.values()]
      .filter((memo) => memo.writer === writer)
      .sort((one, other) => other.updatedAt.localeCompare(one.updatedAt) || other.id - one.id);
  }

  find(writer: number, id: number): Memo | undefined {
    const memo = this.#memos.get(id);
    // Somebody else's memo gives the same result as one that doesn't exist.
    return memo?.writer === writer ? memo : undefined;
  }

  save(memo: Omit<Memo, 'id' | 'updatedAt'> & { id?: number; updatedAt?: string }): Memo {
    // A given time wins over the present one. A known id replaces the whole memo, and only a memo
    // without an id uses up a new number.
    const saved = { updatedAt: new Date().toISOString(), ...memo, id: memo.id ?? this.#nextId++ };
    this.#memos.set(saved.id, saved);
    return saved;
  }

  delete(id: number): void {
    this.#memos.delete(id);
  }
}
