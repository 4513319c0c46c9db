import type { Country } from '../masters/types.ts';

export type Sex = 'female' | 'male';

/** What a member likes; texts and pictures both follow it. */
export const interestKeys = [
  'cafe',
  'cooking',
  'travel',
  'movies',
  'books',
  'music',
  'onsen',
  'camp',
  'hiking',
  'sea',
  'running',
  'gym',
  'cats',
  'dogs',
  'art',
  'games',
  'sports',
  'photo',
  'drinks',
  'sweets',
  'plants',
  'drive',
] as const;

export type InterestKey = (typeof interestKeys)[number];

export type ReviewState = 'pending' | 'accepted' | 'rejected' | 'blanked' | 'reserve';

/** Who may see a picture besides its owner: all, whom the owner likes, whom the owner matched with, nobody. */
export type Audience = 'show_public' | 'relation_user_only' | 'matching_user_only' | 'show_private';

export interface MemberPicture {
  id: number;
  /** The number to hand to `renderPicture`. */
  index: number;
  main: boolean;
  sortOrder: number;
  state: ReviewState;
  /** "raw" pictures are taken with the in-app camera, unedited. */
  role: 'normal' | 'raw';
  audience: Audience;
  /** While a new picture is in review, others see this one in its place. */
  acceptedIndex?: number;
}

export interface MemberMovie {
  id: number;
  /** The path under which the service hands out its file. */
  path: string;
  /** The picture that stands for it, as drawn for this member. */
  thumbnail: number;
  state: ReviewState;
  role: 'normal' | 'raw';
}

/** Ids of the options that the member chose; null where nothing was chosen. */
export interface ProfileChoices {
  addressId: number | null;
  birthPlaceId: number | null;
  figureId: number | null;
  annualIncomeId: number | null;
  jobId: number | null;
  educationId: number | null;
  haveChildId: number | null;
  requestUntilMeetId: number | null;
  drinkingId: number | null;
  smokingId: number | null;
  holidayId: number | null;
  bloodId: number | null;
  visualTypeIds: number[];
  personalityIds: number[];
  dateConvenientDayIds: number[];
  dateConvenientTimeId: number | null;
  dateAreaIds: number[];
}

/** What the member wrote; each text passed the review unless the service says otherwise. */
export interface ProfileTexts {
  tweet: string | null;
  /** The self-introduction, which travels as `comment`. */
  introduction: string | null;
  dream: string | null;
  hobby: string | null;
  datePlace: string | null;
  goodPlace: string | null;
  jobName: string | null;
  schoolName: string | null;
}

export interface Membership {
  /** Has paid for a plan at any time before. */
  everCharged: boolean;
  /** The normal paid plan of men. */
  normal: boolean;
  gold: boolean;
  premium: boolean;
  plus: boolean;
  /** Travels as `centurion_charging_member`. */
  vip: boolean;
  vipBadgeDisplay: boolean;
}

/** Times of certification as ISO texts; null while not certified. */
export interface Certification {
  ageConfirmedAt: string | null;
  selfConfirmedAt: string | null;
  selfConfirmedByRawCameraAt: string | null;
  incomeConfirmedAt: string | null;
}

export interface Member {
  id: number;
  sex: Sex;
  country: Country;
  name: string;
  /** "YYYY-MM-DD" */
  birthday: string;
  age: number;
  uniqueKey: string;
  email: string;
  /** National form with its leading zero, digits only. */
  phone: string;
  password: string;
  online: boolean;
  /** ISO texts. */
  currentSignInAt: string;
  createdAt: string;
  height: number | null;
  /** What the member's pictures show; any of them when left out. */
  interests?: InterestKey[];
  choices: ProfileChoices;
  texts: ProfileTexts;
  membership: Membership;
  certification: Certification;
  pictures: MemberPicture[];
  movies: MemberMovie[];
  points: number;
  coins: number;
  cash: number;
  remainingLikes: number;
  /** Likes received within the month. */
  likesThisMonth: number;
  yellowcard: boolean;
  isPrivate: boolean;
  voiceCallAllow: boolean;
  videoCallAllow: boolean;
  /** Ages of viewers from whom the member hides. */
  blacklistAges: number[];
}
