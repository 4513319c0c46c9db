import type { Account } from '../world/account.ts';
import type { Edit } from '../world/reviews.ts';
import type { Audience, MemberPicture, ReviewState } from '../members/types.ts';

/** The address under which this service hands out a member's picture. */
export const pictureAddress = (origin: string, memberId: number, index: number): string =>
  `${origin}/pictures/${memberId}/${index}.jpg`;

/** Lists show two or three pictures side by side, on screens with up to three dots a point. */
const listWidth = 480;

/** The pictures of a role as others see them: those that passed the review, or what stood there before. */
export const shownPictures = ({ pictures }: Account, role: MemberPicture['role']): MemberPicture[] =>
  pictures.flatMap((picture) => {
    const index = picture.state === 'accepted' ? picture.index : picture.acceptedIndex;
    return picture.role === role && index !== undefined ? [{ ...picture, index }] : [];
  });

/** The pictures that everybody may see. */
export const publicPictures = (account: Account): MemberPicture[] =>
  shownPictures(account, 'normal').filter(({ audience }) => audience === 'show_public');

/** The picture that others see first; null while the member has none that passed the review. */
export function mainPicture(account: Account, origin: string): string | null {
  const shown = publicPictures(account);
  const picture = shown.find((candidate) => candidate.main) ?? shown[0];
  return picture ? `${pictureAddress(origin, account.id, picture.index)}?w=${listWidth}` : null;
}

/** A value that passes a review before others see it; '' stands for none. */
export interface ReviewedValue {
  value: string;
  was_accepted: string;
  was_rejected: string;
  status: ReviewState;
  confirmed_at: string | null;
}

/** What the member sent last, beside what was accepted before it. */
export function reviewed(accepted: string | null, edit?: Edit): ReviewedValue {
  return {
    value: edit?.value ?? accepted ?? '',
    was_accepted: accepted ?? '',
    was_rejected: edit?.state === 'rejected' ? edit.value : '',
    status: edit?.state ?? (accepted === null ? 'blanked' : 'accepted'),
    confirmed_at: null,
  };
}

export interface OwnPicture {
  id: number;
  main: boolean;
  image: ReviewedValue;
  image_my_page: string;
  image_opp_profile: string;
  approvable_status: ReviewState;
  image_role: Audience;
  sort_order: number;
}

export function ownPicture(account: Account, picture: MemberPicture, origin: string): OwnPicture {
  const address = (index: number | undefined) =>
    index === undefined ? null : pictureAddress(origin, account.id, index);
  const newest = address(picture.index)!;
  const accepted = picture.state === 'accepted' ? newest : address(picture.acceptedIndex);
  return {
    id: picture.id,
    main: picture.main,
    image: reviewed(
      accepted,
      picture.state === 'accepted' ? undefined : { value: newest, state: picture.state },
    ),
    image_my_page: accepted ?? newest,
    image_opp_profile: accepted ?? newest,
    approvable_status: picture.state,
    image_role: picture.audience,
    sort_order: picture.sortOrder,
  };
}
