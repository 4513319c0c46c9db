/*
 * Brings a running world into a named state by changing it in place. applySituation looks the name
 * up, turns the given ids or names into accounts through namedMember and hands both to the
 * situation's apply, which sets switches of the world, edits the members or adds accounts, likes
 * and visits. Nothing is taken back afterwards, so situations applied one after the other add up,
 * and a later one overwrites what both of them set.
 */
import { readyIds } from '../ready-members.ts';
import type { ReadyMember } from '../ready-members.ts';
import type { Account } from './account.ts';
import { accountOf } from './account.ts';
import type { World } from './world.ts';

interface Situation {
  about: string;
  /** `members` are those that the request names, else all ready members. */
  apply: (world: World, members: Account[]) => void;
}

const hour = 3_600_000;

/**
 * Tops up each pair of country and sex to the wanted number with copies of its members who have
 * pictures. The models are picked before the first copy is made. With 50 models and 1200 wanted,
 * count runs from 50 to 1199 and makes 1150 twins, each model taking its turn; a group without a
 * model stays empty.
 */
function fillUp(world: World, wanted: number): void {
  const seeds = [...world.accounts.values()].filter((account) => account.pictures.length > 0);
  for (const country of ['JP', 'ID'] as const) {
    for (const sex of ['female', 'male'] as const) {
      const models = seeds.filter((account) => account.country === country && account.sex === sex);
      for (let count = models.length; count < wanted && models.length > 0; count += 1) {
        const model = models[count % models.length]!;
        // The map grows with each twin, so the ids follow one another: with 300 accounts, 500300
        // and then 500301.
        const id = 500_000 + world.accounts.size;
        // A twin must not keep its model's phone number: visibleTo compares numbers with the
        // blocked ones, so blocking the model would hide its twins as well.
        const twin = accountOf({ ...model, id, uniqueKey: `crowd-${id}`, phone: '', email: '' });
        // Each twin signed in count minutes before its model, from 50 minutes to almost 20 hours
        // in the example above, which spreads them out when sorted by login.
        twin.currentSignInAt = new Date(Date.parse(model.currentSignInAt) - count * 60_000).toISOString();
        world.accounts.set(id, twin);
      }
    }
  }
}

/**
 * Takes the first ones in the order in which the accounts were added, and fewer than count if
 * there aren't enough. Only country and sex are compared.
 */
function otherSex(world: World, member: Account, count: number): Account[] {
  return [...world.accounts.values()]
    .filter((other) => other.country === member.country && other.sex !== member.sex)
    .slice(0, count);
}

/** Named states that a person, a test or a journey can ask for. */
export const situations: Record<string, Situation> = {
  fresh: { about: 'the state of every start', apply: () => {} },
  crowd: { about: 'more than 1,000 members in each search', apply: (world) => fillUp(world, 1200) },
  lonely: {
    about: 'nobody but the ready members, so that searches come back empty',
    apply: (world) => {
      const ready = new Set(Object.values(readyIds));
      // A Map allows deleting the current key while its keys are being walked through.
      for (const id of world.accounts.keys()) if (!ready.has(id)) world.accounts.delete(id);
      for (const id of ready) world.account(id)!.isPrivate = true;
    },
  },
  'signed out': {
    about: 'every login until now is refused',
    apply: (world) => {
      // One millisecond ahead, so that a login in this very millisecond lies before the limit too.
      world.tokensFrom = Date.now() + 1;
    },
  },
  banned: {
    about: 'the members were thrown out',
    apply: (_, members) => members.forEach((member) => (member.banned = true)),
  },
  'update required': {
    about: 'this version of the client is too old',
    apply: (world) => void (world.notices.forceVersionUp = true),
  },
  'new terms': {
    about: 'the terms of service changed',
    apply: (world) => void (world.notices.forceTermsOfService = true),
  },
  'new privacy policy': {
    about: 'the privacy policy changed',
    apply: (world) => void (world.notices.forcePrivacyPolicy = true),
  },
  'login bonus': {
    about: 'the first visit of the day gives points',
    apply: (world) => void (world.notices.loginBonus = true),
  },
  advertised: {
    about: 'the service advertises between and above its members',
    apply: (world) => void (world.notices.advertisements = true),
  },
  'unread notice': {
    about: 'nobody has read the welcome yet',
    apply: (world) => void (world.notices.unread = true),
  },
  'free likes': {
    about: 'likes cost nothing for half an hour',
    apply: (world) => void (world.notices.unlimitedFreeLikes = true),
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
    // All of the up to 12 visit, but only those with an even id leave a like: ids 20 to 31 make 12
    // visits and 6 likes.
    apply: (world, members) => {
      for (const member of members) {
        for (const other of otherSex(world, member, 12)) {
          world.bonds.addVisit(other.id, member.id);
          if (other.id % 2 === 0) world.bonds.addLike(other.id, member.id);
        }
      }
    },
  },
  'free plan': {
    about: 'the members have no paid plan and no points',
    apply: (_, members) => {
      for (const member of members) {
        // The spread keeps what isn't named here, so everCharged still tells of an earlier
        // payment.
        member.membership = {
          ...member.membership,
          normal: false,
          gold: false,
          premium: false,
          plus: false,
          vip: false,
        };
        member.points = 0;
      }
    },
  },
  gold: {
    about: 'the members have the gold plan',
    apply: (_, members) => {
      for (const member of members) {
        member.membership = { ...member.membership, everCharged: true, normal: true, gold: true };
      }
    },
  },
  'premium look': {
    about: 'gold and VIP men see their home in its own colours',
    apply: (world) =>
      void world.notices.featureFlags.push({ name: 'user_list_gold_vip_color_enabled', enabled: true }),
  },
  premium: {
    about: 'the members have the premium plan, without gold',
    apply: (_, members) => {
      for (const member of members) {
        member.membership = { ...member.membership, everCharged: true, normal: true, premium: true };
      }
    },
  },
  'picture in review': {
    about: 'the only picture of each member waits for its review',
    apply: (_, members) => {
      for (const member of members) {
        // Keeps the first picture, as a changed copy, so the old picture object stays as it was.
        // Who has no picture still has none.
        member.pictures = member.pictures.slice(0, 1).map((picture) => ({ ...picture, state: 'pending' }));
      }
    },
  },
  newcomer: {
    about: 'the members signed up an hour ago and have to complete their profile',
    apply: (_, members) => {
      for (const member of members) {
        member.createdAt = new Date(Date.now() - hour).toISOString();
        member.profileStep = { initialized: false, app: 0, web: 0 };
        member.pictures = [];
      }
    },
  },
};

export class SituationError extends Error {}

/** The member behind an id or the name of a ready member. */
export function namedMember(world: World, name: string | number): Account {
  // Names of ready members go first; anything else is read as a number, so "12" means id 12, while
  // an unknown word becomes NaN.
  const id = readyIds[name as ReadyMember] ?? Number(name);
  const account = world.account(id);
  if (!account) {
    const names = Object.keys(readyIds).join(', ');
    throw new SituationError(`There is no member "${name}". Give an id or one of: ${names}.`);
  }
  return account;
}

export function applySituation(world: World, name: string, members: (string | number)[]): void {
  const situation = situations[name];
  if (!situation) {
    const names = Object.keys(situations).join(', ');
    throw new SituationError(`The situation "${name}" is unknown; there are: ${names}.`);
  }
  // An empty list stands for all ready members, not for nobody.
  const chosen = members.length > 0 ? members : Object.keys(readyIds);
  // The members are looked up before apply runs, so a wrong name throws while the world is still
  // untouched.
  situation.apply(
    world,
    chosen.map((member) => namedMember(world, member)),
  );
}
