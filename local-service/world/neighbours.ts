import { dateAreasOf } from '../masters/index.ts';
import type { Account } from './account.ts';
import type { Stage } from './announce.ts';
import { answerCall, placeCall } from './calling.ts';
import type { Call, CallType } from './calls.ts';
import { roomOf } from './chats.ts';
import { answerInstantDate, giveLike, offerInstantDate, visit, writeMessage } from './deeds.ts';
import type { InstantDate } from './instantDates.ts';
import { isInvented } from './invented.ts';
import type { Live } from './lives.ts';
import { playCasters, playViewers } from './liveScripts.ts';
import { visibleTo } from './search.ts';
import { answerLine, dateAnswer } from './smallTalk.ts';
import type { World } from './world.ts';

/** How the invented members answer what somebody does to them. */
export interface Neighbours {
  visited: (stage: Stage, by: Account, them: Account) => void;
  liked: (stage: Stage, by: Account, them: Account) => void;
  wrote: (stage: Stage, by: Account, them: Account) => void;
  /** A woman waits for offers to meet right now. */
  awaited: (stage: Stage, by: Account) => void;
  /** A man offers to meet right now. */
  offered: (stage: Stage, offer: InstantDate) => void;
  called: (stage: Stage, by: Account, them: Account, call: Call) => void;
  /** Somebody looks who is live. */
  askedForLives: (stage: Stage, by: Account) => void;
  wentLive: (stage: Stage, live: Live) => void;
  /** Somebody is shown first for a while, and gets likes. */
  boosted: (stage: Stage, by: Account) => void;
}

interface Temper {
  /** Whether invented women go live by themselves. */
  casts?: boolean;
  /** Milliseconds until an answer. */
  pause: number;
  /** Whom they answer, by the numbers of both, so that it is the same in each run. */
  answers: (by: Account, them: Account) => boolean;
}

/** Every sixth answer of a member is a photo. */
function answer(stage: Stage, from: Account, to: Account): void {
  const { chats, bonds } = stage.world;
  if (bonds.blocks(to.id, from.id)) return;
  const count = chats.in(roomOf(from.id, to.id)).filter((message) => message.from === from.id).length;
  const photo = from.pictures[1 + (count % 2)];
  writeMessage(
    stage,
    from,
    to,
    count % 6 === 5 && photo
      ? { type: 'photo', content: `/pictures/${from.id}/${photo.index}.jpg` }
      : { type: 'text', content: answerLine(from.country, from.id, count) },
  );
}

/** How many offers to meet right now invented men have open. */
const inventedOffers = (world: World) =>
  world.instantDates.running().filter(({ by }) => isInvented(world.account(by)!)).length;

/** Invented men want to meet where a woman is, or at least in her country. */
function offerNear(stage: Stage, woman: Account, by: Account, place: number): void {
  const groups = dateAreasOf(woman.country);
  const group = groups.find(({ prefecture_id }) => prefecture_id === woman.offers.prefectureId) ?? groups[0]!;
  offerInstantDate(stage, {
    by: by.id,
    areaId: group.children[place % group.children.length]!.id,
    planId: 1 + place,
    budgetId: 1 + place,
    men: 1,
    women: 1,
    hidesMatched: false,
    prefectureId: group.prefecture_id,
  });
}

/** The call that a message asks for. */
function wishedCall(text: string | null | undefined): CallType | undefined {
  if (!text || !/電話して|ビデオ通話して|call me|telepon aku/i.test(text)) return undefined;
  return /ビデオ|video/i.test(text) ? 'video' : 'voice';
}

function callBack(stage: Stage, from: Account, to: Account, type: CallType): void {
  const { calls, bonds } = stage.world;
  if (calls.of(to.id) || bonds.blocks(to.id, from.id)) return;
  placeCall(stage, from, to, type).played = from.id;
}

function neighbours({ pause, answers, casts = false }: Temper): Neighbours {
  const does = (by: Account, them: Account) => isInvented(them) && answers(by, them);
  return {
    boosted: (stage, by) => {
      const { world } = stage;
      const admirers = visibleTo(by, world).filter(
        (other) => isInvented(other) && !world.bonds.like(other.id, by.id),
      );
      admirers.slice(0, 3).forEach((other, place) => {
        world.later(pause * (place + 1), () => giveLike(stage, other, by));
      });
    },
    awaited: (stage, by) => {
      const { world } = stage;
      const men = visibleTo(by, world).filter(
        (man) => isInvented(man) && !world.bonds.matched(by.id, man.id),
      );
      men.slice(0, 2).forEach((man, place) => {
        // The second comes while she still looks at the first.
        world.later(pause * (1 + place * 2), () => {
          if (inventedOffers(world) <= place) offerNear(stage, by, man, place);
        });
      });
    },
    offered: (stage, offer) => {
      const { world } = stage;
      const man = world.account(offer.by)!;
      if (isInvented(man)) return;
      const woman = visibleTo(man, world).find(
        (other) => isInvented(other) && other.online && !world.bonds.matched(man.id, other.id),
      );
      if (!woman) return;
      world.later(pause * 2, () => {
        if (world.instantDates.running().includes(offer)) {
          answerInstantDate(stage, offer, woman, dateAnswer(man.country));
        }
      });
    },
    visited: (stage, by, them) => {
      if (!does(by, them) || stage.world.bonds.visited(them.id, by.id)) return;
      stage.world.later(pause * 2, () => visit(stage, them, by));
    },
    liked: (stage, by, them) => {
      const { bonds } = stage.world;
      if (!does(by, them) || bonds.like(them.id, by.id)) return;
      stage.world.later(pause, () => {
        if (!bonds.like(them.id, by.id) && !bonds.blocks(by.id, them.id)) giveLike(stage, them, by);
      });
    },
    // Whoever matched also answers, and several messages in a row get one answer.
    wrote: (stage, by, them) => {
      if (!isInvented(them) || them.isOfficial) return;
      const { world } = stage;
      const room = roomOf(by.id, them.id);
      const latest = world.chats.in(room).at(-1);
      world.later(pause / 3, () => world.chats.read(room, them.id));
      world.later(pause, () => {
        if (world.chats.in(room).at(-1) !== latest) return;
        const type = latest?.type === 'text' ? wishedCall(latest.content) : undefined;
        if (type && by[`${type}CallAllow`]) callBack(stage, them, by, type);
        else answer(stage, them, by);
      });
    },
    askedForLives: (stage, { country }) => {
      const { played } = stage.world.lives;
      if (!casts || played.has(country)) return;
      played.add(country);
      playCasters(stage, country, pause);
    },
    wentLive: (stage, live) => playViewers(stage, live, pause / 2),
    called: (stage, by, them, call) => {
      if (!does(by, them)) return;
      stage.world.later(pause / 2, () => {
        if (stage.world.calls.get(call.key) !== call) return;
        call.played = them.id;
        answerCall(stage, call);
      });
    },
  };
}

/** For people who try the client alone: half of them answer, after some seconds. */
export const sociable = neighbours({
  pause: 6000,
  answers: (by, them) => (by.id + them.id) % 2 === 0,
  casts: true,
});

/** For journeys: everybody answers, at once. */
export const prompt = neighbours({ pause: 50, answers: () => true });

/** Only lives go on, with 200 comments a minute. */
export const livelyCasters = neighbours({ pause: 300, answers: () => false, casts: true });
