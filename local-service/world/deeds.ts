/*
 * Carries out likes, visits, messages and offers to meet: the deed is stored first, then announced
 * to the rooms, and the neighbours hear of it last. They look at what is stored, such as the
 * latest message of a room, and may answer later through these same functions. Without neighbours
 * in the world nobody invented reacts.
 */
import { instantDateRecord } from '../records/instantDate.ts';
import type { Account } from './account.ts';
import { announceLike, announceMessage, announceVisit } from './announce.ts';
import type { Stage } from './announce.ts';
import type { LikeWish } from './bonds.ts';
import { roomOf } from './chats.ts';
import type { ChatMessage, Draft } from './chats.ts';
import type { InstantDate, InstantDateWish } from './instantDates.ts';

/** Stores and announces a like; gives the room when it makes a match. */
export function giveLike(stage: Stage, from: Account, to: Account, wish?: LikeWish): string | undefined {
  const { world, rooms } = stage;
  world.bonds.addLike(from.id, to.id, wish);
  // Wherever it was sent from, it answers the card of the day.
  const deck = world.decks.get(from.id);
  // The card leaves the waiting ones of the deck. Who hasn't looked at the day's deck yet has
  // none, and none is made here.
  if (deck?.cards.includes(to.id)) deck.liked.add(to.id);
  announceLike(rooms, world, to);
  world.neighbours?.liked(stage, from, to);
  return world.bonds.matched(from.id, to.id) ? roomOf(from.id, to.id) : undefined;
}

export function visit(stage: Stage, from: Account, to: Account): void {
  const { bonds } = stage.world;
  const isBlocked = bonds.blocks(from.id, to.id) || bonds.blocks(to.id, from.id);
  // A block in either direction drops the visit silently, as does a visitor who leaves no
  // footprints.
  if (from === to || !from.leavesFootprints || isBlocked) return;
  bonds.addVisit(from.id, to.id);
  announceVisit(stage.rooms, stage.world, to);
  stage.world.neighbours?.visited(stage, from, to);
}

export function writeMessage(stage: Stage, from: Account, to: Account, draft: Draft): ChatMessage {
  const message = stage.world.chats.add(from.id, to.id, draft);
  announceMessage(stage, from, to, message);
  stage.world.neighbours?.wrote(stage, from, to);
  return message;
}

/** Every woman with the client open hears of it at once. */
export function offerInstantDate(stage: Stage, wish: InstantDateWish): void {
  const { world, rooms, origin } = stage;
  const offer = world.instantDates.offer(wish);
  const { country } = world.account(offer.by)!;
  rooms.sendToCountry(country, '_start_instant_date', {
    instant_date: instantDateRecord(offer, world, origin),
  });
  world.neighbours?.offered(stage, offer);
}

/** An answer makes the two a match, and begins their conversation. */
export function answerInstantDate(
  stage: Stage,
  offer: InstantDate,
  from: Account,
  message: string,
  photo?: string,
): void {
  const { bonds } = stage.world;
  const to = stage.world.account(offer.by)!;
  offer.doneBy.add(from.id);
  // Missing likes go straight into the bonds, not through giveLike, so no like is announced and
  // the neighbours aren't told of one. A like that exists stays as it is.
  if (!bonds.like(to.id, from.id)) bonds.addLike(to.id, from.id, { isRead: true });
  if (!bonds.like(from.id, to.id)) bonds.addLike(from.id, to.id, { isRead: true });
  writeMessage(stage, from, to, { type: 'instant_date_message', content: message });
  // The photo becomes the latest message, so a neighbour's pending answer to the text gives way to
  // the one for the photo.
  if (photo) writeMessage(stage, from, to, { type: 'instant_date_image', content: photo });
}
