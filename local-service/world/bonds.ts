/** A like from one member to another. */
export interface Like {
  from: number;
  to: number;
  at: string;
  message: string | null;
  isSuper: boolean;
  isRead: boolean;
}

export interface Visit {
  from: number;
  to: number;
  at: string;
  isRead: boolean;
}

/** What stands between two members: likes, visits, blocks, favourites. Two likes make a match. */
export class Bonds {
  readonly #likes = new Map<string, Like>();
  readonly #visits = new Map<string, Visit>();
  readonly #blocks = new Set<string>();
  readonly #favorites = new Set<string>();

  like(from: number, to: number): Like | undefined {
    return this.#likes.get(`${from}>${to}`);
  }

  /** Stores the like and says whether it was the first one. */
  addLike(from: number, to: number, message: string | null = null, isSuper = false): boolean {
    if (this.like(from, to)) return false;
    this.#likes.set(`${from}>${to}`, {
      from,
      to,
      at: new Date().toISOString(),
      message,
      isSuper,
      isRead: false,
    });
    return true;
  }

  likesTo(id: number): Like[] {
    return [...this.#likes.values()].filter((like) => like.to === id).reverse();
  }

  likesFrom(id: number): Like[] {
    return [...this.#likes.values()].filter((like) => like.from === id).reverse();
  }

  matched(one: number, other: number): boolean {
    return this.like(one, other) !== undefined && this.like(other, one) !== undefined;
  }

  matchesOf(id: number): number[] {
    return this.likesFrom(id)
      .map((like) => like.to)
      .filter((other) => this.matched(id, other));
  }

  /** Likes that wait for an answer and were not looked at. */
  unreadLikes(id: number): number {
    return this.likesTo(id).filter((like) => !like.isRead && !this.matched(id, like.from)).length;
  }

  addVisit(from: number, to: number): void {
    this.#visits.set(`${from}>${to}`, { from, to, at: new Date().toISOString(), isRead: false });
  }

  visitsTo(id: number): Visit[] {
    return [...this.#visits.values()].filter((visit) => visit.to === id).reverse();
  }

  unreadVisits(id: number): number {
    return this.visitsTo(id).filter((visit) => !visit.isRead).length;
  }

  setBlock(from: number, to: number, on: boolean): void {
    if (on) this.#blocks.add(`${from}>${to}`);
    else this.#blocks.delete(`${from}>${to}`);
  }

  blocks(from: number, to: number): boolean {
    return this.#blocks.has(`${from}>${to}`);
  }

  blockedBy(from: number): number[] {
    return [...this.#blocks]
      .filter((key) => key.startsWith(`${from}>`))
      .map((key) => Number(key.split('>')[1]));
  }

  setFavorite(from: number, to: number, on: boolean): void {
    if (on) this.#favorites.add(`${from}>${to}`);
    else this.#favorites.delete(`${from}>${to}`);
  }

  isFavorite(from: number, to: number): boolean {
    return this.#favorites.has(`${from}>${to}`);
  }

  favoriteCounts(id: number): number {
    return [...this.#favorites].filter((key) => key.endsWith(`>${id}`)).length;
  }
}
