import type { DailyPickupState } from '@/features/dailyPickup/reducer';
import type { UnparsedDailyPickupUsers } from '@/features/dailyPickup/records';

type Cards = readonly UnparsedDailyPickupUsers[];

/** The cards that can be rated; the first one of the next phase lies below them, and is the end of this one. */
export function cardsOf(profiles: Cards, ownAge: number | undefined): { cards: Cards; next?: Cards[number] } {
  const visible = profiles.filter(
    ({ blacklist_ages: ages }) => ownAge === undefined || !ages?.includes(ownAge),
  );
  const end = visible.findIndex(({ next_phase_dummy_user: isOfNextPhase }) => isOfNextPhase);
  return end < 0 ? { cards: visible } : { cards: visible.slice(0, end), next: visible[end] };
}

type Phase = Pick<
  DailyPickupState,
  | 'fetchRequesting'
  | 'reopenRequesting'
  | 'infoRequesting'
  | 'finishedCurrentPhase'
  | 'showOpenNextPhaseAlert'
  | 'needOpenPhaseRelationPoint'
  | 'defaultDailyPickupUserMax'
>;

interface Deck {
  /** How many cards there are, and how many of them the service knows to be rated. */
  count: number;
  rated: number;
  hasNext: boolean;
}

/** What comes after the cards: the offer of the next phase, or the end of the pickup for today. */
export function outcomeOf(phase: Phase, { count, rated, hasNext }: Deck): 'rating' | 'offer' | 'finished' {
  if (phase.fetchRequesting || phase.reopenRequesting) return 'rating';
  const isEmpty = count === 0;
  if (!phase.showOpenNextPhaseAlert && (phase.finishedCurrentPhase || isEmpty)) return 'finished';
  if (rated < count) return 'rating';
  if (!isEmpty && !(hasNext && phase.showOpenNextPhaseAlert)) return 'finished';
  if (phase.infoRequesting) return 'rating';
  // Without its price the next phase can't be offered.
  return phase.needOpenPhaseRelationPoint && phase.defaultDailyPickupUserMax ? 'offer' : 'finished';
}
