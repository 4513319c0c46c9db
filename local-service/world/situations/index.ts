/*
 * Merges the situation tables into one lookup by name and applies an entry to a world. A request
 * goes through `applySituation`, which finds the entry, turns each name or id into an account and
 * hands both to the entry's `apply`. If two tables share a name, the one spread later wins.
 */
import { readyIds } from '../../ready-members.ts';
import type { ReadyMember } from '../../ready-members.ts';
import type { Account } from '../account.ts';
import type { World } from '../world.ts';
import { boardSituations } from './board.ts';
import { crowdSituations } from './crowds.ts';
import { dateSituations } from './dates.ts';
import { everydaySituations } from './everyday.ts';
import { instantDateSituations } from './instantDates.ts';
import { likeSituations } from './likes.ts';
import { listSituations } from './lists.ts';
import { memberSituations } from './members.ts';
import { noticeSituations } from './notices.ts';
import { talkSituations } from './talk.ts';
import type { Situations } from './types.ts';

/** Named states that a person, a test or a journey can ask for. */
export const situations: Situations = {
  ...crowdSituations,
  ...boardSituations,
  ...everydaySituations,
  ...memberSituations,
  ...noticeSituations,
  ...likeSituations,
  ...talkSituations,
  ...dateSituations,
  ...listSituations,
  ...instantDateSituations,
};

class SituationError extends Error {}

/** The member behind an id or the name of a ready member. */
export function namedMember(world: World, name: string | number): Account {
  // Ready names come first, and anything else is read as a number, so 12 and "12" find the same
  // account. Other text becomes NaN, which finds no account and ends in the error below.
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
  // An empty list means all ready members, not nobody. Names are resolved before `apply` runs, so
  // one unknown member throws while the world is still unchanged.
  const chosen = members.length > 0 ? members : Object.keys(readyIds);
  situation.apply(
    world,
    chosen.map((member) => namedMember(world, member)),
  );
}
