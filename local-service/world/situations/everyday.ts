/*
 * Puts a world into the state for everyday use by replaying situations from the other tables, then
 * choosing who plays the invented members. The other two entries only swap `world.neighbours`, so
 * whichever is applied last decides how invented members behave.
 */
import { livelyCasters, prompt, sociable } from '../neighbours.ts';
import { dateSituations } from './dates.ts';
import { likeSituations } from './likes.ts';
import { listSituations } from './lists.ts';
import { noticeSituations } from './notices.ts';
import { talkSituations } from './talk.ts';
import type { Situations } from './types.ts';

/** What a member finds who has been here for a while. */
const history = [
  likeSituations['many likes'],
  talkSituations['conversations'],
  dateSituations['past dates'],
  listSituations['visitors'],
  listSituations['favorites'],
  noticeSituations['missions'],
];

export const everydaySituations: Situations = {
  everyday: {
    about: 'for people who try the client: some history, and invented members who answer after some seconds',
    apply: (world, members) => {
      // Runs in list order on the same world and members, so the effects add up. A name that its
      // table lacks gives undefined and is skipped silently.
      for (const part of history) part?.apply(world, members);
      world.neighbours = sociable;
    },
  },
  'busy live': {
    about: 'an invented woman is live, and gets 200 comments and gifts a minute',
    apply: (world) => void (world.neighbours = livelyCasters),
  },
  'prompt neighbours': {
    about: 'invented members answer all that is done to them, at once',
    apply: (world) => void (world.neighbours = prompt),
  },
};
