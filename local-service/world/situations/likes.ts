/*
 * Fills `world.bonds` with likes, visits and blocks between the chosen members and others of the
 * same country and the other sex. The first id passed is the one who acts, the second the one
 * acted upon. Partners come from `otherSex` or `invented` in a fixed order, and their place in
 * that list decides age, read state and extras. A few entries only turn on switches.
 */
import { ago } from '../../core/times.ts';
import { crowdedWorld, invented, otherSex } from './people.ts';
import type { Situations } from './types.ts';

const words = {
  JP: '素敵なプロフィールですね。よかったらお話ししませんか？',
  ID: 'Profilmu menarik. Mau ngobrol?',
};

export const likeSituations: Situations = {
  'free likes': {
    about: 'likes cost nothing for half an hour',
    apply: (world) => void (world.switches.unlimitedFreeLikes = true),
  },
  'first like': {
    about: 'a like arrived while the member was away, and is news',
    apply: (world, members) => {
      for (const member of members) {
        member.hasNews = true;
        for (const other of otherSex(world, member, 1)) world.bonds.addLike(other.id, member.id);
      }
    },
  },
  popular: {
    about: 'unread likes and visitors wait',
    apply: (world, members) => {
      for (const member of members) {
        for (const other of otherSex(world, member, 12)) {
          world.bonds.addVisit(other.id, member.id);
          // All 12 visit, but only those with an even id also like, so there are fewer likes than
          // visits.
          if (other.id % 2 === 0) world.bonds.addLike(other.id, member.id);
        }
      }
    },
  },
  'many likes': {
    about: '45 likes of the last two weeks wait, some with words, the newest 5 unread',
    apply: (world, members) => {
      for (const member of members) {
        // Place 0 is the newest, 10 minutes old; place 44 is 10 + 44 * 400 = 17,610 minutes old,
        // about 12 days. Places 1, 5, 9 and so on carry words, places 1, 10, 19, 28 and 37 are
        // super likes, and places 0 to 4 are unread.
        invented(world, member, 45).forEach((other, place) =>
          world.bonds.addLike(other.id, member.id, {
            at: ago(10 + place * 400),
            message: place % 4 === 1 ? words[member.country] : null,
            isSuper: place % 9 === 1,
            isRead: place >= 5,
          }),
        );
      }
    },
  },
  'thousand likes': {
    about: '1,000 likes wait',
    apply: (world, members) => {
      // Must come before the search below, which could otherwise find fewer than 1,000 invented
      // members.
      crowdedWorld(world);
      for (const member of members) {
        invented(world, member, 1000).forEach((other, place) =>
          world.bonds.addLike(other.id, member.id, { at: ago(10 + place * 20), isRead: place >= 99 }),
        );
      }
    },
  },
  'liked by all': {
    about: 'all members have liked the member before, so that each like makes a match',
    apply: (world, members) => {
      for (const member of members) {
        // Infinity keeps the whole list. `otherSex` also returns ready members, not just invented
        // ones, but leaves out official accounts.
        for (const other of otherSex(world, member, Infinity)) {
          world.bonds.addLike(other.id, member.id, { at: ago(60), isRead: true });
        }
      }
    },
  },
  'likes sent': {
    about: 'the members liked 30 others, a third of whom liked back',
    apply: (world, members) => {
      for (const member of members) {
        invented(world, member, 30).forEach((other, place) => {
          world.bonds.addLike(member.id, other.id, { at: ago(5 + place * 300), isSuper: place % 5 === 2 });
          // Places 0, 3, up to 27 like back, ten in all. Their like is one minute younger than the
          // member's own: for place 3, 904 minutes against 905.
          if (place % 3 === 0)
            world.bonds.addLike(other.id, member.id, { at: ago(4 + place * 300), isRead: true });
        });
      }
    },
  },
  'like promotion': {
    about: 'women are shown visitors whom they could like',
    apply: (world, members) => {
      world.switches.visitorModal = true;
      for (const member of members) {
        for (const other of invented(world, member, 8)) world.bonds.addVisit(other.id, member.id);
      }
    },
  },
  'super like promotion': {
    about: 'women are shown whom they could send a super like for nothing',
    apply: (world) => void (world.switches.superLikeModal = true),
  },
  blocked: {
    about: 'the first three invented members block the members',
    apply: (world, members) => {
      for (const member of members) {
        // The invented member is the one who blocks, so the order of the ids matters.
        for (const other of invented(world, member, 3)) world.bonds.setBlock(other.id, member.id, true);
      }
    },
  },
};
