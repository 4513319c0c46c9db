import type { Account } from './account.ts';
import { roomOf } from './chats.ts';
import type { World } from './world.ts';

export interface Conversation {
  other: Account;
  room: string;
  /** When something last happened in it: a message, or else the match. */
  at: string;
}

/** Everybody a member has matched with, those who heard from each other last first. */
export function conversationsOf(me: Account, world: World): Conversation[] {
  const matched = world.bonds.matchesOf(me.id);
  const official = [...world.accounts.values()].filter(
    (account) => account.isOfficial && world.chats.in(roomOf(me.id, account.id)).length > 0,
  );
  return [...matched.flatMap((id) => world.account(id) ?? []), ...official]
    .filter((other) => !other.banned)
    .map((other) => {
      const room = roomOf(me.id, other.id);
      const at = world.chats.in(room).at(-1)?.at ?? world.bonds.matchedAt(me.id, other.id) ?? '';
      return { other, room, at };
    })
    .sort((one, two) => (one.at === two.at ? 0 : one.at < two.at ? 1 : -1));
}
