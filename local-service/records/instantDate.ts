/*
 * Turns an offer into its record by replacing the ids of area, plan and budget with items that
 * carry names, and by adding the poster's list record.
 */
import { inJapan } from '../core/times.ts';
import { dateAreaName, dateTermsOf } from '../masters/index.ts';
import type { MasterItem } from '../masters/index.ts';
import type { InstantDate } from '../world/instantDates.ts';
import type { World } from '../world/world.ts';
import { listedMember } from './listedMember.ts';
import type { ListedMember } from './listedMember.ts';

/** An offer to meet right now, in lists and as sockets carry it. */
export interface WireInstantDate {
  id: number;
  end_at: string;
  date_area: MasterItem;
  date_plan: MasterItem;
  date_budget: MasterItem;
  hide_matched: boolean;
  man_count: number;
  woman_count: number;
  prefecture_id: number;
  profile: ListedMember;
}

/**
 * The names depend on the poster's country, not on the reader's, so the ids in the offer must come
 * from the terms of that country.
 */
export function instantDateRecord(offer: InstantDate, world: World, origin: string): WireInstantDate {
  // The poster must still have an account in the world; without one, reading the country throws.
  const poster = world.account(offer.by)!;
  const { plans, budgets } = dateTermsOf(poster.country);
  return {
    id: offer.id,
    end_at: inJapan(offer.endAt),
    date_area: { id: offer.areaId, name: dateAreaName(poster.country, offer.areaId)! },
    date_plan: plans.find(({ id }) => id === offer.planId)!,
    date_budget: budgets.find(({ id }) => id === offer.budgetId)!,
    hide_matched: offer.hidesMatched,
    man_count: offer.men,
    woman_count: offer.women,
    prefecture_id: offer.prefectureId,
    profile: listedMember(poster, origin),
  };
}
