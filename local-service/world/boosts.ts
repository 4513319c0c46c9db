import type { Account } from './account.ts';
import type { World } from './world.ts';

export const boostKinds = {
  normal: { points: 30, minutes: 60 },
  high: { points: 60, minutes: 60 },
  super: { points: 100, minutes: 120 },
  hyper: { points: 180, minutes: 180 },
} as const;

export type BoostKind = keyof typeof boostKinds;

/** The last time that a member paid to be shown first. */
export interface Boost {
  kind: BoostKind;
  startAt: string;
  endAt: string;
  /** The member was told that it is over. */
  endSeen: boolean;
}

export const isRunning = ({ endAt }: Boost): boolean => Date.parse(endAt) > Date.now();

/** Likes that came while the boost ran. */
export const likesOf = (account: Account, boost: Boost, world: World): number =>
  world.bonds.likesTo(account.id).filter(({ at }) => at >= boost.startAt && at <= boost.endAt).length;

export interface BoostStatus {
  is_super_boost: boolean;
  is_active: boolean;
  normal_boost_remain_percentage: number;
  super_boost_remain_sec: number;
  displayed_finish_modal: boolean;
  /** From 0 to 1. */
  progress: number;
}

/** The boost as the own profile tells of it; null for who never had one. */
export function boostStatus({ boost }: Account): BoostStatus | null {
  if (!boost) return null;
  const [start, end] = [Date.parse(boost.startAt), Date.parse(boost.endAt)];
  const left = Math.max(0, end - Date.now());
  const share = left / (end - start);
  return {
    is_super_boost: boost.kind !== 'normal',
    is_active: isRunning(boost),
    normal_boost_remain_percentage: Math.round(share * 100),
    super_boost_remain_sec: Math.round(left / 1000),
    displayed_finish_modal: boost.endSeen,
    progress: Math.round((1 - share) * 100) / 100,
  };
}
