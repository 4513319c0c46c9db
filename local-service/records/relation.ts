/*
 * Works out how two members stand to each other from the like in either direction, where
 * "incomming" means from the other member to the reader. Swapping the two accounts turns the
 * result round.
 */
import type { Account } from '../world/account.ts';
import { roomOf } from '../world/chats.ts';
import type { World } from '../world/world.ts';

/** What stands between the reader and a listed member. */
export interface Relation {
  incomming_relation: boolean;
  incomming_relation_at: string | null;
  incomming_relation_message: string | null;
  outcomming_relation: boolean;
  /**
   * Both pending flags are fixed to false; a like that exists counts as sent.
   */
  outcomming_pending_relation: boolean;
  outcomming_relation_super_like: boolean;
  outcomming_pending_relation_super_like: boolean;
  /** Only when the two have matched. */
  room_id?: string;
}

export function relation(reader: Account, other: Account, { bonds }: World): Relation {
  // The sender's id goes first, the receiver's second.
  const received = bonds.like(other.id, reader.id);
  const sent = bonds.like(reader.id, other.id);
  // Without a like in both directions the `room_id` key is absent altogether, not null.
  return {
    incomming_relation: received !== undefined,
    incomming_relation_at: received?.at ?? null,
    incomming_relation_message: received?.message ?? null,
    outcomming_relation: sent !== undefined,
    outcomming_pending_relation: false,
    outcomming_relation_super_like: sent?.isSuper === true,
    outcomming_pending_relation_super_like: false,
    ...(received && sent ? { room_id: roomOf(reader.id, other.id) } : {}),
  };
}
