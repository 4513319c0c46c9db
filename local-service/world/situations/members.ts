/*
 * Changes what members are and have: plan, points, proofs of age and identity, restrictions,
 * pictures and profile. Nearly all entries write straight to the named accounts, and `subscribe`
 * does so for the paid plans. The sign-out and review entries instead change settings of the
 * world, which reach everybody.
 */
import type { Membership } from '../../members/types.ts';
import type { Account } from '../account.ts';
import type { Situations } from './types.ts';

const hour = 3_600_000;

/**
 * Lays the plan over a copy of the membership, so flags that the plan doesn't name keep their
 * value. Applying two plans one after the other therefore adds them up.
 */
const subscribe = (members: Account[], plan: Partial<Membership>) => {
  for (const member of members) {
    member.membership = { ...member.membership, everCharged: true, ...plan };
  }
};

export const memberSituations: Situations = {
  'signed out': {
    about: 'every login until now is refused',
    apply: (world) => {
      // `byToken` refuses tokens issued before this time. The extra millisecond also catches a
      // token stamped right now: at 1000 the limit is 1001, so 1000 is refused and 1001 passes. It
      // affects all members, named or not.
      world.tokensFrom = Date.now() + 1;
    },
  },
  banned: {
    about: 'the members were thrown out',
    apply: (_, members) => members.forEach((member) => (member.banned = true)),
  },
  'free plan': {
    about: 'the members have no paid plan and no points',
    apply: (_, members) => {
      for (const member of members) {
        // Turns off each plan flag by name but keeps the rest, such as `everCharged`, so a member
        // who once paid still counts as such.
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
    apply: (_, members) => subscribe(members, { normal: true, gold: true }),
  },
  premium: {
    about: 'the members have the premium plan, without gold',
    apply: (_, members) => subscribe(members, { normal: true, premium: true }),
  },
  vip: {
    about: 'the members have the VIP plan and show its badge',
    // Sets the lower plans too, because each is a flag of its own and none follows from `vip`.
    apply: (_, members) =>
      subscribe(members, { normal: true, gold: true, premium: true, vip: true, vipBadgeDisplay: true }),
  },
  plus: {
    about: 'the members have the plus membership, which is for women',
    apply: (_, members) => subscribe(members, { plus: true }),
  },
  'no points': {
    about: 'the members have neither points nor coins nor likes left',
    apply: (_, members) => {
      for (const member of members) {
        member.points = 0;
        member.coins = 0;
        member.remainingLikes = 0;
      }
    },
  },
  'without age check': {
    about: 'the members have not proved their age yet',
    apply: (_, members) => {
      for (const member of members) {
        // The time of confirmation and the state of the document are separate records, so both are
        // reset. The proof of identity stays.
        member.certification = { ...member.certification, ageConfirmedAt: null };
        member.documents.age = 'blanked';
      }
    },
  },
  'identity unproved': {
    about: 'the members have not proved who they are yet',
    apply: (_, members) => {
      for (const member of members) {
        member.certification = { ...member.certification, selfConfirmedAt: null };
        member.documents.self = 'blanked';
      }
    },
  },
  'age required': {
    about: 'the members may only go on once they have proved their age',
    apply: (_, members) => members.forEach((member) => (member.restriction = 'age_certification_required')),
  },
  'slow review': {
    about: 'documents that are sent in stay in review',
    apply: (world) => void (world.review.after = Infinity),
  },
  'strict review': {
    about: 'documents that are sent in are rejected, after some seconds',
    // Only the verdict changes; the waiting time stays as the world has it.
    apply: (world) => void (world.review.verdict = 'rejected'),
  },
  'yellow card': {
    about: 'the members have a yellow card',
    apply: (_, members) => members.forEach((member) => (member.yellowcard = true)),
  },
  'picture in review': {
    about: 'the only picture of each member waits for its review',
    apply: (_, members) => {
      for (const member of members) {
        // Keeps the first picture, as a copy with the new state. A member without pictures still
        // has none afterwards.
        member.pictures = member.pictures.slice(0, 1).map((picture) => ({ ...picture, state: 'pending' }));
      }
    },
  },
  newcomer: {
    about: 'the members signed up an hour ago and have to complete their profile',
    apply: (_, members) => {
      for (const member of members) {
        // Counted back from the moment the situation is applied, not from the start of the
        // service.
        member.createdAt = new Date(Date.now() - hour).toISOString();
        member.profileStep = { initialized: false, app: 0, web: 0 };
        member.pictures = [];
      }
    },
  },
};
