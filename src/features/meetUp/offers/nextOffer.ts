import type { Prefecture } from '@/features/register/records';

import type { InstantDate } from '../instantDates/records';
import { hasEnded } from '../instantDates/timeLeft';

import { isJpNearbyPrefecture } from './nearbyPrefectures';
import type { AssociationUserIds, InstantDateSetting } from './records';

/** What decides on whether a woman sees an offer. */
export interface Wishes extends Partial<AssociationUserIds> {
  setting?: Partial<InstantDateSetting>;
  prefectures: readonly Prefecture[];
  /** The one that she has picked on a board. */
  pickedPrefectureId?: number;
  /** The name of the prefecture in which she lives. */
  city?: string | null;
  age?: number;
}

interface Sorted {
  /** The one to show. */
  next?: InstantDate;
  /** Those that will never be for her. */
  unfit: number[];
}

/** An offer that she looks at may read "0:00" for a moment. */
const graceMs = 1000;

/** Unknown until there is a list of prefectures, unless both are the same. */
function isNear({ prefectureId }: InstantDate, wishes: Wishes): boolean | undefined {
  const { prefectures, city } = wishes;
  const home = prefectures.find(({ name }) => name === city)?.id;
  const own = wishes.pickedPrefectureId ?? wishes.setting?.prefectureId ?? home;
  if (own !== undefined && own === prefectureId) return true;
  return prefectures.length === 0 ? undefined : isJpNearbyPrefecture(prefectures, prefectureId, own);
}

function isUnwanted(offer: InstantDate, { setting, matchUserIds, blockUserIds, age }: Wishes): boolean {
  const { userId, blacklistAges } = offer.profile;
  const hidesMatched = offer.hideMatched || setting?.hideMatched;
  return Boolean(
    blockUserIds?.includes(userId) ||
    (hidesMatched && matchUserIds?.includes(userId)) ||
    (age !== undefined && blacklistAges.includes(age)),
  );
}

/**
 * Which of the open offers a woman sees now: the one that she is looking at as long as it is there, else the first that
 * is for her. Nothing is decided before it is known what she wants.
 */
export function nextOffer(
  queue: readonly InstantDate[],
  wishes: Wishes,
  now: number,
  shownId?: number,
): Sorted {
  const { setting, blockUserIds, matchUserIds } = wishes;
  const unfit: number[] = [];
  if (!setting?.enabled || !blockUserIds || !matchUserIds) return { unfit };
  const shown = queue.find(({ id }) => id === shownId);
  for (const offer of shown ? [shown, ...queue.filter((other) => other !== shown)] : queue) {
    const isOver = hasEnded(offer, now, offer === shown ? graceMs : 0);
    const near = isNear(offer, wishes);
    if (isOver || near === false || isUnwanted(offer, wishes)) unfit.push(offer.id);
    else if (near) return { next: offer, unfit };
  }
  return { unfit };
}
