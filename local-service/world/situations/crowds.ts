/*
 * Sets how many others there are to meet: the usual ones, a crowd, or nobody, for which visibleTo
 * returns an empty list.
 */
import { crowdedWorld } from './people.ts';
import type { Situations } from './types.ts';

export const crowdSituations: Situations = {
  fresh: { about: 'the state of every start: invented members keep still', apply: () => {} },
  crowd: { about: 'more than 1,000 members in each search', apply: (world) => crowdedWorld(world) },
  lonely: {
    about: 'there is nobody to meet, so that searches come back empty',
    apply: (world) => void (world.isDeserted = true),
  },
};
