import { readyIds } from '../ready-members.ts';
import type { Account } from './account.ts';
import { giveLike, visit } from './deeds.ts';
import type { Stage } from './deeds.ts';

/** How the invented members answer what somebody does to them. */
export interface Neighbours {
  visited: (stage: Stage, by: Account, them: Account) => void;
  liked: (stage: Stage, by: Account, them: Account) => void;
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

function neighbours({ pause, answers }: Temper): Neighbours {
  const does = (by: Account, them: Account) => isInvented(them) && answers(by, them);
  return {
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
  };
}

/** For people who try the client alone: half of them answer, after some seconds. */
export const sociable = neighbours({ pause: 6000, answers: (by, them) => (by.id + them.id) % 2 === 0 });

/** For journeys: everybody answers, at once. */
export const prompt = neighbours({ pause: 50, answers: () => true });
