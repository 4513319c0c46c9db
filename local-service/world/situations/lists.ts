/*
 * Fills the lists a member can browse, visitors and favorites, with invented members, and sets the
 * switches for what the service offers by itself. The switches hold for the whole world, whichever
 * members are named.
 */
import { ago } from '../../core/times.ts';
import { invented } from './people.ts';
import type { Situations } from './types.ts';

export const listSituations: Situations = {
  visitors: {
    about: '45 members visited during the last week, six a day',
    apply: (world, members) => {
      for (const member of members) {
        // At 230 minutes apart, about six fall on a day, and place 44 is 10,135 minutes old,
        // roughly seven days.
        invented(world, member, 45).forEach((other, place) =>
          world.bonds.addVisit(other.id, member.id, ago(15 + place * 230)),
        );
      }
    },
  },
  favorites: {
    about: 'the members keep 25 others in two folders',
    apply: (world, members) => {
      for (const member of members) {
        const name = member.country === 'JP' ? '会いたい人' : 'Ingin bertemu';
        const folder = world.favorites.createFolder(member.id, name);
        // Places 0, 6, 12, 18 and 24 go into the new folder; the other 20 are kept without a
        // folder id.
        invented(world, member, 25).forEach((other, place) =>
          world.favorites.keep(member.id, other.id, place % 6 === 0 ? folder.id : undefined),
        );
      }
    },
  },
  'daily pickup': {
    about: 'the deck of the day opens by itself',
    apply: (world) => void (world.switches.dailyPickup = true),
  },
  'daily likes': {
    about: 'the free likes of the day wait',
    apply: (world) => void (world.switches.dailyLikes = true),
  },
  'nobody to recommend': {
    about: 'whoever has just signed up is shown nobody to like first',
    // This switch is usually on, so here the situation turns it off.
    apply: (world) => void (world.switches.recommendations = false),
  },
};
