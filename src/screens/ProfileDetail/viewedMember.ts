import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { ImageRole } from '@/features/profileDetail/imageRole';
import type { Profile } from '@/features/profileDetail/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import type { ProfileDetailParams } from '@/routes/params';

import type { StripPhoto, StripSource } from './strip';

/** What the profile shows of a member, whoever knows it: the list, the service, or for oneself the own profile. */
export interface ViewedMember extends StripSource {
  name?: string | null;
  age?: number | null;
  city?: string | null;
  comment?: string | null;
  gender: Gender;
  isVip: boolean;
  isGold: boolean;
  isYellowcard: boolean;
  isCertified: boolean;
  isOnline?: boolean;
  isPrivate?: boolean;
  currentSignInAt?: string | null;
  /** The service has told all it knows of the member. */
  isLoaded: boolean;
  /** Likes within a month. "hidden" is what free men and blocked members learn. */
  likeCount?: number | 'hidden';
}

export const isOwnProfile = (params: ProfileDetailParams, me: Partial<MyProfile> | undefined): boolean =>
  Boolean(params.isOwnProfile) || params.userId === me?.userId;

export const otherGender = (gender: Gender | null | undefined): Gender =>
  gender === Gender.Man ? Gender.Woman : Gender.Man;

/** Men see whether a member has shown their papers, women whether a man's face matches them. */
const isCertified = (
  gender: Gender,
  {
    selfConfirmedAt,
    selfConfirmedByRawCameraAt,
  }: Partial<Pick<Profile, 'selfConfirmedAt' | 'selfConfirmedByRawCameraAt'>>,
) => Boolean(gender === Gender.Man ? selfConfirmedAt : selfConfirmedByRawCameraAt);

/** As others see it: only what the service has accepted, and nothing that is kept private. */
const ownMember = (me: Partial<MyProfile>): ViewedMember => ({
  ...me,
  gender: me.gender ?? Gender.Woman,
  isVip: Boolean(me.isVip && me.isDisplayVipIcon),
  isGold: Boolean(me.onlyGoldChargingMember),
  isYellowcard: false,
  isCertified: isCertified(me.gender ?? Gender.Woman, me),
  isOwn: true,
  isLoaded: true,
  images: me.images
    ?.filter(({ imageUrl, imageRole }) => {
      const isAccepted = imageUrl.status === ReviewStatus.Accepted;
      return isAccepted && imageRole !== ImageRole.ShowPrivate;
    })
    .map(({ isMain, ...image }) => ({ ...image, main: isMain }) as StripPhoto),
  movies: me.movies?.filter(({ approvableStatus }) => approvableStatus === ReviewStatus.Accepted),
  rawImages: [],
  rawMovies: [],
});

export function viewedMember(
  params: ProfileDetailParams,
  record: Partial<Profile> = {},
  me: Partial<MyProfile> = {},
): ViewedMember {
  if (isOwnProfile(params, me)) return ownMember(me);
  const gender = record.gender ?? params.gender ?? otherGender(me.gender);
  const isFreeMan = Boolean(me.noChargingMember) && me.gender === Gender.Man;
  return {
    ...record,
    name: params.name || record.name,
    age: params.age || record.age,
    city: params.city || record.city,
    comment: record.userId ? record.comment : params.tweet,
    isOnline: record.isOnline ?? params.isOnline,
    gender,
    isLoaded: record.userId !== undefined,
    isVip: Boolean(record.isVip && record.isDisplayVipIcon),
    isGold: Boolean(record.onlyGoldChargingMember),
    isYellowcard: Boolean(record.isYellowcard),
    isCertified: isCertified(gender, record),
    // Whoever blocks the viewer was last there a long time ago.
    currentSignInAt: record.incomingBlock ? new Date(0).toISOString() : record.currentSignInAt,
    likeCount: isFreeMan || record.incomingBlock ? 'hidden' : record.likeCount,
  };
}

/** Members whom the service proposes one by one: nothing leads away from them. */
export const isProposed = (source: TransitionSource | undefined): boolean =>
  source === TransitionSource.ForceRecommend ||
  source === TransitionSource.DailyPickup ||
  source === TransitionSource.DailyLikeRecommend;
