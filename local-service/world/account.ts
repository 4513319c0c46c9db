import { randomBytes } from 'node:crypto';
import type { Country } from '../masters/index.ts';
import { genreIdsOf } from '../genres/index.ts';
import { ageOn } from '../members/birthday.ts';
import type { Member, ProfileTexts, ReviewState, Sex } from '../members/types.ts';
import type { Boost } from './boosts.ts';
import type { BankAccount } from './payouts.ts';
import type { Edit } from './reviews.ts';

/** Where the member stands in completing the profile: step 1 to 6 in the client and on the web site, 99 at the end. */
interface ProfileStep {
  initialized: boolean;
  app: number;
  web: number;
}

export interface MessageTemplate {
  id: number;
  title: string;
  body: string;
  is_auto_applied: boolean;
}

/** A member with what only the service knows about the account. */
export interface Account extends Member {
  /** False until the code that was sent has come back. */
  confirmed: boolean;
  /** A number or address that waits for its code. */
  unconfirmedPhone: string | null;
  unconfirmedEmail: string | null;
  profileStep: ProfileStep;
  /** New texts in review; `texts` holds what others see meanwhile. */
  edits: Partial<Record<keyof ProfileTexts, Edit>>;
  hasChangedBirthday: boolean;
  /** Pictures that the member uploaded, by their index. */
  uploads: Map<number, { type: string; bytes: Buffer }>;
  /** Movies that the member uploaded, by their path. */
  movieUploads: Map<string, { type: string; bytes: Buffer }>;
  deviceToken: string;
  /** The first like ever has arrived and was not shown yet. */
  hasNews: boolean;
  banned: boolean;
  /** An account of the service itself, which writes to members. */
  isOfficial: boolean;
  /** What the member wants to be told of, where it differs from the usual. */
  notify: Record<string, boolean>;
  /** Owners of these phone numbers and the member never meet. */
  blockedPhones: Set<string>;
  /** Visits to other profiles show up there. */
  leavesFootprints: boolean;
  /** Free for a date today, as the member's matches may learn. */
  canDateToday: boolean;
  /** A man without a plan may pay for each further message. */
  sendingCondition: { points: number; asksEveryTime: boolean } | null;
  /** When the member left the service. */
  deletedAt: string | null;
  /** The groups that the member joined; they are tags on the profile. */
  genreIds: number[];
  /** The kind of restriction that the service put on the member, if any. */
  restriction: string | null;
  /** Whether and where a woman gets offers for a date today. */
  offers: { enabled: boolean; hideMatched: boolean; prefectureId: number | null };
  /** A man's right to offer dates for right now; null while he has never bought any. */
  dateTicket: { until: string | null; hasOffered: boolean };
  /** Documents that were sent in and wait for their review. */
  documents: { age: ReviewState; self: ReviewState; income: ReviewState };
  /** Where a woman's earnings go; null until she names one. */
  bankAccount: BankAccount | null;
  /** The amounts that were asked for and wait for their day. */
  transfers: number[];
  autoCharge: boolean;
  /** A credit card is known to the service. */
  hasCard: boolean;
  boost: Boost | null;
  defaultMessage: { text: string | null; enabled: boolean | null };
  messageTemplates: MessageTemplate[];
  inviteCode: string;
  invitedBy: string | null;
}

function inviteCodeOf(id: number): string {
  return (id * 7919 + 100_000_000).toString(36).toUpperCase().padStart(8, 'Q').slice(-8);
}

const reviewOf = (confirmedAt: string | null): ReviewState => (confirmedAt === null ? 'blanked' : 'accepted');

/** A seeded member, who has long completed everything. */
export function accountOf(member: Member): Account {
  const { certification } = member;
  return {
    ...structuredClone(member),
    confirmed: true,
    unconfirmedPhone: null,
    unconfirmedEmail: null,
    profileStep: { initialized: true, app: 99, web: 99 },
    edits: {},
    hasChangedBirthday: false,
    uploads: new Map(),
    movieUploads: new Map(),
    deviceToken: '',
    hasNews: false,
    banned: false,
    isOfficial: false,
    notify: {},
    blockedPhones: new Set(),
    leavesFootprints: true,
    canDateToday: member.id % 7 === 3,
    sendingCondition: null,
    deletedAt: null,
    genreIds: genreIdsOf(member.interests ?? []),
    restriction: null,
    offers: { enabled: false, hideMatched: false, prefectureId: member.choices.addressId },
    dateTicket: { until: null, hasOffered: false },
    documents: {
      age: reviewOf(certification.ageConfirmedAt),
      self: reviewOf(certification.selfConfirmedAt),
      income: reviewOf(certification.incomeConfirmedAt),
    },
    bankAccount: null,
    transfers: [],
    autoCharge: false,
    hasCard: false,
    boost: null,
    defaultMessage: { text: null, enabled: null },
    messageTemplates: [],
    inviteCode: inviteCodeOf(member.id),
    invitedBy: null,
  };
}

export interface Registration {
  country: Country;
  sex: Sex;
  name: string;
  birthday: string;
  addressId: number;
  phone: string;
  email: string;
  password: string;
}

/** A member who has just signed up: nothing chosen, nothing written, the gifts of a new account. */
export function newAccount(id: number, registration: Registration, now: Date): Account {
  const { country, sex, name, birthday, addressId, phone, email, password } = registration;
  return {
    ...accountOf({
      id,
      sex,
      country,
      name,
      birthday,
      age: ageOn(birthday, now),
      uniqueKey: randomBytes(16).toString('hex'),
      email: '',
      phone: '',
      password,
      online: true,
      currentSignInAt: now.toISOString(),
      createdAt: now.toISOString(),
      height: null,
      choices: {
        addressId,
        birthPlaceId: null,
        figureId: null,
        annualIncomeId: null,
        jobId: null,
        educationId: null,
        haveChildId: null,
        requestUntilMeetId: null,
        drinkingId: null,
        smokingId: null,
        holidayId: null,
        bloodId: null,
        visualTypeIds: [],
        personalityIds: [],
        dateConvenientDayIds: [],
        dateConvenientTimeId: null,
        dateAreaIds: [],
      },
      texts: {
        tweet: null,
        introduction: null,
        dream: null,
        hobby: null,
        datePlace: null,
        goodPlace: null,
        jobName: null,
        schoolName: null,
      },
      membership: {
        everCharged: false,
        normal: false,
        gold: false,
        premium: false,
        plus: false,
        vip: false,
        vipBadgeDisplay: false,
      },
      certification: {
        ageConfirmedAt: null,
        selfConfirmedAt: null,
        selfConfirmedByRawCameraAt: null,
        incomeConfirmedAt: null,
      },
      pictures: [],
      movies: [],
      points: sex === 'female' ? 50 : 10,
      coins: 0,
      cash: 0,
      remainingLikes: 30,
      likesThisMonth: 0,
      yellowcard: false,
      isPrivate: false,
      voiceCallAllow: false,
      videoCallAllow: false,
      blacklistAges: [],
    }),
    confirmed: false,
    unconfirmedPhone: phone === '' ? null : phone,
    unconfirmedEmail: email === '' ? null : email,
    profileStep: { initialized: false, app: 0, web: 0 },
  };
}
