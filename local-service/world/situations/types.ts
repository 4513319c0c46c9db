import type { Account } from '../account.ts';
import type { World } from '../world.ts';

interface Situation {
  about: string;
  /** `members` are those that the request names, else all ready members. */
  apply: (world: World, members: Account[]) => void;
}

export type Situations = Record<string, Situation>;
