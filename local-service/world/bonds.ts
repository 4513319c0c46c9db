/** A like from one member to another. */
export interface Like {
  from: number;
  to: number;
  at: string;
  message: string | null;
  isSuper: boolean;
  isRead: boolean;
  /** The receiver put it aside: it is listed among the skipped ones only. */
  isSkipped: boolean;
}

export type LikeWish = Partial<Pick<Like, 'at' | 'message' | 'isSuper' | 'isRead'>>;

interface Visit {
  from: number;
  to: number;
  at: string;
  isRead: boolean;
}

const newestFirst = (one: { at: string }, other: { at: string }) =>
  one.at === other.at ? 0 : one.at < other.at ? 1 : -1;

/** What stands between two members: likes, visits, blocks. Two likes make a match. */
export class Bonds {
  readonly #likes = new Map<string, Like>();
  readonly #visits = new Map<string, Visit>();
  readonly #blocks = new Set<string>();

  like(from: number, to: number): Like | undefined {
    return this.#likes.get(`${from}>${to}`);
  }

  /** A second like of the same member can only make a super like of the first. */
  addLike(from: number, to: number, wish: LikeWish = {}): Like {
    const like: Like = {
      from,
      to,
      at: new Date().toISOString(),
      message: null,
      isSuper: false,
      isRead: false,
      isSkipped: false,
      ...wish,
    };
    this.#likes.set(`${from}>${to}`, like);
    return like;
  }

  likesTo(id: number): Like[] {
    return [...this.#likes.values()]
      .filter((like) => like.to === id)
      .reverse()
      .sort(newestFirst);
  }

  likesFrom(id: number): Like[] {
    return [...this.#likes.values()]
      .filter((like) => like.from === id)
      .reverse()
      .sort(newestFirst);
  }

  matched(one: number, other: number): boolean {
    return this.like(one, other) !== undefined && this.like(other, one) !== undefined;
  }

  /** When the second of the two likes was given. */
  matchedAt(one: number, other: number): string | undefined {
    const [first, second] = [this.like(one, other)?.at, this.like(other, one)?.at];
    if (first === undefined || second === undefined) return undefined;
    return first > second ? first : second;
  }

  matchesOf(id: number): number[] {
    return this.likesFrom(id)
      .map((like) => like.to)
      .filter((other) => this.matched(id, other));
  }

  /** Likes that wait for an answer and were not looked at. */
  unreadLikes(id: number): number {
    return this.likesTo(id).filter((like) => !like.isRead && !like.isSkipped && !this.matched(id, like.from))
      .length;
  }

  /** Of several visits of the same member only the last one counts. */
  addVisit(from: number, to: number, at = new Date().toISOString()): void {
    this.#visits.delete(`${from}>${to}`);
    this.#visits.set(`${from}>${to}`, { from, to, at, isRead: false });
  }

  visited(from: number, to: number): boolean {
    return this.#visits.has(`${from}>${to}`);
  }

  visitsTo(id: number): Visit[] {
    return [...this.#visits.values()]
      .filter((visit) => visit.to === id)
      .reverse()
      .sort(newestFirst);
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
}
