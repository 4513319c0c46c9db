import { randomBytes } from 'node:crypto';
import type { Country } from '../masters/index.ts';

/** What a caster wishes for: some words, and a gift. */
export interface Wish {
  id: number;
  content: string;
  giftId: number;
}

export interface LiveComment {
  id: number;
  from: number;
  /** A gift's text is a line with places for the sender and the picture. */
  text: string;
  giftId: number | null;
}

/** A woman's live, from its start to its end. */
export interface Live {
  id: number;
  /** Its channel, and its room. */
  key: string;
  caster: number;
  startedAt: string;
  wish: Wish | null;
  /** Newest first. */
  comments: LiveComment[];
  viewers: Set<number>;
  /** Whom the caster doesn't want here. */
  blocked: Set<number>;
  /** What lets each member into the channel: whoever asks again hasn't lost the first way in. */
  tokens: Map<number, Set<string>>;
}

const secret = () => randomBytes(12).toString('hex');

/** The lives that run now. */
export class Lives {
  readonly #running = new Map<string, Live>();
  #nextId = 1;
  /** Milliseconds for which a live waits for its caster. */
  patience = 15_000;
  /** Countries in which invented women go live by themselves. */
  readonly played = new Set<Country>();

  start(caster: number): Live {
    const live: Live = {
      id: this.nextId(),
      key: `live-${secret()}`,
      caster,
      startedAt: new Date().toISOString(),
      wish: null,
      comments: [],
      viewers: new Set(),
      blocked: new Set(),
      tokens: new Map(),
    };
    this.#running.set(live.key, live);
    return live;
  }

  /** One number for whatever belongs to lives. */
  nextId(): number {
    return this.#nextId++;
  }

  get(key: string): Live | undefined {
    return this.#running.get(key);
  }

  of(caster: number): Live | undefined {
    return this.running().find((live) => live.caster === caster);
  }

  /** The newest first. */
  running(): Live[] {
    return [...this.#running.values()].reverse();
  }

  /** False when it was over already. */
  remove({ key }: Live): boolean {
    return this.#running.delete(key);
  }

  /** A new way into the channel. */
  letIn({ tokens }: Live, member: number): string {
    const token = secret();
    tokens.set(member, (tokens.get(member) ?? new Set()).add(token));
    return token;
  }
}
