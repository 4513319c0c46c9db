import type { ReviewState } from '../members/types.ts';
import type { Account } from './account.ts';
import type { World } from './world.ts';

/** How the service's staff deals with documents that members send in. */
export interface Review {
  /** Milliseconds; Infinity for staff that never comes to it. */
  after: number;
  verdict: Extract<ReviewState, 'accepted' | 'rejected' | 'reserve'>;
}

/** A new text or picture that others don't see yet, or never will. */
export interface Edit {
  value: string;
  state: ReviewState;
}

/** What becomes of edits: all pass at once, unless the staff is slow or strict. */
export const editState = ({ after, verdict }: Review): ReviewState =>
  after === Infinity ? 'pending' : verdict;

export const quickReview = (): Review => ({ after: 4000, verdict: 'accepted' });

const proof = {
  age: 'ageConfirmedAt',
  self: 'selfConfirmedAt',
  income: 'incomeConfirmedAt',
} as const satisfies Record<keyof Account['documents'], keyof Account['certification']>;

/** Takes a document in; the verdict follows by itself. */
export function sendToReview(world: World, account: Account, kind: keyof Account['documents']): void {
  const { after, verdict } = world.review;
  account.documents[kind] = 'pending';
  if (after === Infinity) return;
  world.later(after, () => {
    account.documents[kind] = verdict;
    if (verdict !== 'accepted') return;
    account.certification[proof[kind]] = new Date().toISOString();
    if (account.restriction === `${kind}_certification_required`) account.restriction = null;
  });
}
