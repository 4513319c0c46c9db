import { dayIn } from '../core/times.ts';
import type { ReviewState } from '../members/types.ts';
import type { Account } from './account.ts';
import { inventedPost } from './inventedPosts.ts';
import { visibleTo } from './search.ts';
import type { World } from './world.ts';

const dayMs = 86_400_000;

/** A call for a date on one of the next days. Each member has at most one. */
export interface Post {
  id: number;
  author: number;
  createdAt: string;
  /** As "2026-04-01". */
  targetDate: string;
  /** 0 for whenever, then morning, noon, evening and night. */
  timeSlot: number;
  body: string;
  prefectureIds: number[];
  placeText: string;
  /** The path of the picture that was sent with it. */
  photo: string | null;
  planId: number | null;
  budgetId: number | null;
  manCount: number;
  womanCount: number;
  hideMatched: boolean;
  state: ReviewState;
  views: number;
}

/** The day that many days from today, where the member lives. */
export const dayFromNow = ({ country }: Account, days: number): string =>
  dayIn(country, Date.now() + days * dayMs);

/** Clients name the day as it reads to the member, such as "Today 12/31(Thu)": of its years, the nearest is meant. */
export function dayOfLabel(label: string, today: string): string | undefined {
  const [, month, day] = /(\d{1,2})\/(\d{1,2})/.exec(label) ?? [];
  if (!month || !day) return undefined;
  const thisYear = Number(today.slice(0, 4));
  const distance = (date: string) => Math.abs(Date.parse(date) - Date.parse(today));
  return [thisYear - 1, thisYear, thisYear + 1]
    .map((year) => `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`)
    .filter((date) => !Number.isNaN(Date.parse(date)))
    .sort((one, other) => distance(one) - distance(other))[0];
}

/** The posts on the meet-up board. */
export class Posts {
  readonly #written = new Map<number, Post>();
  /** All invented members have written one. */
  isBusy = false;
  #nextId = 1;

  /** The member's own post, until its day is over. */
  of(author: Account): Post | undefined {
    const post = this.#written.get(author.id);
    if (post) return post.targetDate < dayFromNow(author, 0) ? undefined : post;
    const invented = inventedPost(author, this.isBusy);
    return invented && { ...invented, targetDate: dayFromNow(author, invented.days) };
  }

  write(author: Account, post: Omit<Post, 'id' | 'author' | 'createdAt' | 'views'>): Post {
    const written = {
      ...post,
      id: 1_000_000 + this.#nextId++,
      author: author.id,
      createdAt: new Date().toISOString(),
      views: 0,
    };
    this.#written.set(author.id, written);
    return written;
  }

  delete(author: Account): void {
    this.#written.delete(author.id);
  }

  viewed(author: Account): void {
    const post = this.#written.get(author.id);
    if (post) post.views += 1;
  }

  /** What a member reads on the board, the newest first: the other sex and, among them, the own post. */
  readBy(reader: Account, world: World): { post: Post; author: Account }[] {
    return [reader, ...visibleTo(reader, world)]
      .flatMap((author) => {
        const post = this.of(author);
        const isHidden = post?.hideMatched && world.bonds.matched(author.id, reader.id);
        return post?.state === 'accepted' && !isHidden ? [{ post, author }] : [];
      })
      .sort(
        (one, other) => other.post.createdAt.localeCompare(one.post.createdAt) || other.post.id - one.post.id,
      );
  }
}
