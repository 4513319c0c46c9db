import { errorCode, Refusal } from '../core/reply.ts';
import type { Account } from './account.ts';

/** What things cost in points: the same figures as the client's screens say. */
export const prices = {
  likeWithMessage: 3,
  superLike: 5,
  directMessage: 10,
  directMessageForVip: 3,
  movie: 3,
  pickedUpData: 10,
  research: 30,
  nextPickupPhase: 10,
  instantDate: 10,
  safetyCheckOneMonth: 5,
  safetyCheckThreeMonths: 10,
} as const;

/** Takes the points, or refuses and takes none. */
export function pay(payer: Account, points: number): void {
  if (payer.points < points) throw new Refusal('lackPoints', errorCode.lackPoint);
  payer.points -= points;
}

/** How many likes one like to this member takes: more for those whom everybody likes. */
export const likeRate = ({ sex, likesThisMonth }: Account): number =>
  sex === 'male' || likesThisMonth < 150 ? 1 : likesThisMonth < 300 ? 2 : 3;
