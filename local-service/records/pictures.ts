import type { Account } from '../world/account.ts';
import type { Audience, MemberPicture, ReviewState } from '../members/types.ts';

/** The address under which this service hands out a member's picture. */
export const pictureAddress = (origin: string, memberId: number, index: number): string =>
  `${origin}/pictures/${memberId}/${index}.jpg`;

/** Lists show two or three pictures side by side, on screens with up to three dots a point. */
const listWidth = 480;

/** The pictures that everybody may see. */
export const publicPictures = ({ pictures }: Account): MemberPicture[] =>
  pictures.filter(
    ({ role, state, audience }) => role === 'normal' && state === 'accepted' && audience === 'show_public',
  );

/** The picture that others see first; null while the member has none that passed the review. */
export function mainPicture(account: Account, origin: string): string | null {
  const shown = publicPictures(account);
  const picture = shown.find((candidate) => candidate.main) ?? shown[0];
  return picture ? `${pictureAddress(origin, account.id, picture.index)}?w=${listWidth}` : null;
}

/** A value that passes a review before others see it. */
export interface ReviewedValue {
  value: string | null;
  was_accepted: string | null;
  was_rejected: string | null;
  status: ReviewState;
  confirmed_at: string | null;
}

export const reviewed = (value: string | null, state: ReviewState = 'accepted'): ReviewedValue => ({
  value,
  was_accepted: state === 'accepted' ? value : null,
  was_rejected: state === 'rejected' ? value : null,
  status: value === null ? 'blanked' : state,
  confirmed_at: null,
});

export interface OwnPicture {
  id: number;
  main: boolean;
  image: ReviewedValue;
  approvable_status: ReviewState;
  image_role: Audience;
  sort_order: number;
}

export const ownPicture = (account: Account, picture: MemberPicture, origin: string): OwnPicture => ({
  id: picture.id,
  main: picture.main,
  image: reviewed(pictureAddress(origin, account.id, picture.index), picture.state),
  approvable_status: picture.state,
  image_role: picture.audience,
  sort_order: picture.sortOrder,
});
