import { ago } from '../../core/times.ts';
import { accountOf } from '../account.ts';
import type { Account } from '../account.ts';
import { isInvented } from '../invented.ts';
import type { World } from '../world.ts';

/** Adds twins of the invented members, until each search finds more than 1,000. */
export function crowdedWorld(world: World): void {
  const seeds = [...world.accounts.values()].filter((account) => account.pictures.length > 0);
  for (const country of ['JP', 'ID'] as const) {
    for (const sex of ['female', 'male'] as const) {
      const models = seeds.filter((account) => account.country === country && account.sex === sex);
      for (let count = models.length; count < 1200 && models.length > 0; count += 1) {
        const model = models[count % models.length]!;
        const id = 500_000 + world.accounts.size;
        const twin = accountOf({ ...model, id, uniqueKey: `crowd-${id}`, phone: '', email: '' });
        twin.currentSignInAt = new Date(Date.parse(model.currentSignInAt) - count * 60_000).toISOString();
        world.accounts.set(id, twin);
      }
    }
  }
}

export function otherSex(world: World, member: Account, count: number): Account[] {
  return [...world.accounts.values()]
    .filter((other) => other.country === member.country && other.sex !== member.sex && !other.isOfficial)
    .slice(0, count);
}

/** Invented members, the same ones at every start; the first has every kind of picture and movie. */
export const invented = (world: World, member: Account, count: number): Account[] =>
  otherSex(world, member, Infinity)
    .filter((other) => isInvented(other))
    .slice(0, count);

/** They like each other since so many minutes. */
export function match(world: World, member: Account, other: Account, minutes: number): void {
  world.bonds.addLike(member.id, other.id, { at: ago(minutes + 30), isRead: true });
  world.bonds.addLike(other.id, member.id, { at: ago(minutes), isRead: true });
}
