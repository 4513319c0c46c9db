import type { Account } from './account.ts';
import { announceLike, announceMessage, announceVisit } from './announce.ts';
import type { Stage } from './announce.ts';
import type { LikeWish } from './bonds.ts';
import { roomOf } from './chats.ts';
import type { ChatMessage, Draft } from './chats.ts';

/** Stores and announces a like; gives the room when it makes a match. */
export function giveLike(stage: Stage, from: Account, to: Account, wish?: LikeWish): string | undefined {
  const { world, rooms } = stage;
  world.bonds.addLike(from.id, to.id, wish);
  announceLike(rooms, world, to);
  world.neighbours?.liked(stage, from, to);
  return world.bonds.matched(from.id, to.id) ? roomOf(from.id, to.id) : undefined;
}

export function visit(stage: Stage, from: Account, to: Account): void {
  if (from === to || !from.leavesFootprints) return;
  stage.world.bonds.addVisit(from.id, to.id);
  announceVisit(stage.rooms, stage.world, to);
  stage.world.neighbours?.visited(stage, from, to);
}

export function writeMessage(stage: Stage, from: Account, to: Account, draft: Draft): ChatMessage {
  const message = stage.world.chats.add(from.id, to.id, draft);
  announceMessage(stage, from, to, message);
  stage.world.neighbours?.wrote(stage, from, to);
  return message;
}
