import { readyIds } from '../ready-members.ts';
import type { Account } from './account.ts';
import type { Stage } from './announce.ts';
import { roomOf } from './chats.ts';
import { giveLike, visit, writeMessage } from './deeds.ts';
import { visibleTo } from './search.ts';
import { answerLine } from './smallTalk.ts';

/** How the invented members answer what somebody does to them. */
export interface Neighbours {
  visited: (stage: Stage, by: Account, them: Account) => void;
  liked: (stage: Stage, by: Account, them: Account) => void;
  wrote: (stage: Stage, by: Account, them: Account) => void;
  /** Somebody is shown first for a while, and gets likes. */
  boosted: (stage: Stage, by: Account) => void;
}

const ready = new Set(Object.values(readyIds));

/** Nobody signs in as an invented member; whoever signs up gets a higher number. */
export const isInvented = ({ id }: Account): boolean => !ready.has(id) && id < 900_000;

interface Temper {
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

function neighbours({ pause, answers }: Temper): Neighbours {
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
        if (world.chats.in(room).at(-1) === latest) answer(stage, them, by);
      });
    },
  };
}

/** For people who try the client alone: half of them answer, after some seconds. */
export const sociable = neighbours({ pause: 6000, answers: (by, them) => (by.id + them.id) % 2 === 0 });

/** For journeys: everybody answers, at once. */
export const prompt = neighbours({ pause: 50, answers: () => true });
