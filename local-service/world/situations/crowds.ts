import { readyIds } from '../../ready-members.ts';
import { crowdedWorld } from './people.ts';
import type { Situations } from './types.ts';

export const crowdSituations: Situations = {
  fresh: { about: 'the state of every start: invented members keep still', apply: () => {} },
  crowd: { about: 'more than 1,000 members in each search', apply: (world) => crowdedWorld(world) },
  lonely: {
    about: 'nobody but the ready members, so that searches come back empty',
    apply: (world) => {
      const ready = new Set(Object.values(readyIds));
      for (const id of world.accounts.keys()) if (!ready.has(id)) world.accounts.delete(id);
      for (const id of ready) world.account(id)!.isPrivate = true;
    },
  },
};
