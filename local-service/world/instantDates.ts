/** A man's offer to meet right now. */
export interface InstantDate {
  id: number;
  by: number;
  areaId: number;
  planId: number;
  budgetId: number;
  men: number;
  women: number;
  /** His matches don't get it. */
  hidesMatched: boolean;
  prefectureId: number;
  endAt: string;
  /** Women who have skipped or answered it. */
  doneBy: Set<number>;
}

export type InstantDateWish = Omit<InstantDate, 'id' | 'endAt' | 'doneBy'>;

const isRunning = ({ endAt }: InstantDate) => Date.parse(endAt) > Date.now();

export class InstantDates {
  /** How long an offer runs. */
  seconds = 3600;
  readonly #offers: InstantDate[] = [];

  offer(wish: InstantDateWish): InstantDate {
    const endAt = new Date(Date.now() + this.seconds * 1000).toISOString();
    const offer = { ...wish, id: this.#offers.length + 1, endAt, doneBy: new Set<number>() };
    this.#offers.push(offer);
    return offer;
  }

  /** All that run now, the oldest first. */
  running(): InstantDate[] {
    return this.#offers.filter(isRunning);
  }

  end(offer: InstantDate): void {
    offer.endAt = new Date().toISOString();
  }
}
