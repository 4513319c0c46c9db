/** Turns what the former client knew about its member into the records of this one. */
import { Gender } from '@/api/gender';
import { wire } from '@/api/record';
import type { PersonalInfo } from '@/features/login/records';
import type { MyProfile } from '@/features/mainUserProfile/records';

interface FormerMember {
  token: string;
  personalInfo: PersonalInfo;
  /** Stands in for the own profile until the service sends it; absent when too little is known. */
  myProfile?: MyProfile;
}

const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const count = (value: unknown): number => Number(value ?? 0) || 0;
const flag = (value: unknown): boolean => value === true || value === 1 || value === '1' || value === 'true';

/** The iPhone client counted men as 0; the Android one may have used the service's own words. */
const genderOf = (sex: unknown): Gender =>
  sex === Gender.Man || sex === 0 || sex === '0' ? Gender.Man : Gender.Woman;

const placeholder = (
  known: Pick<MyProfile, 'userId' | 'name' | 'gender'> & Partial<MyProfile>,
): MyProfile => ({
  selfConfirmedAt: null,
  selfConfirmedByRawCameraAt: null,
  currentSignInAt: '',
  comment: null,
  noChargingMember: false,
  normalChargingMember: false,
  goldChargingMember: false,
  onlyGoldChargingMember: false,
  premiumChargingMember: false,
  quorelPlusMember: false,
  isVip: false,
  isDisplayVipIcon: false,
  isYellowcard: false,
  // Unknown until the profile arrives; no age rule decides anything before that.
  age: 0,
  isPrivate: false,
  images: [],
  movies: [],
  rawImages: [],
  rawMovies: [],
  point: 0,
  remainRelationCount: 0,
  ageConfirmedAt: null,
  noNormalChargingHistory: false,
  likeCount: 0,
  city: 'Tokyo',
  isOnline: true,
  selfIntroduction: null,
  height: null,
  bodyShape: null,
  looksLikeList: [],
  annualIncome: null,
  incomeConfirmedAt: null,
  occupation: null,
  academicBackground: null,
  hometown: null,
  child: null,
  futureDream: null,
  requestsUntilYouMeet: null,
  whereYouWantToGoForFirstDate: null,
  personalityList: [],
  whereYouOftenGo: null,
  favoriteHobby: null,
  alcohol: null,
  cigarette: null,
  holiday: null,
  coin: 0,
  cash: 0,
  dateArea: '',
  profDateConvenientDay: [],
  profDateConvenientTime: '',
  outcommingRelationsCount: 0,
  videoCallAllow: true,
  voiceCallAllow: true,
  boostStatus: null,
  createdAt: '2023-02-03T15:00:00.000Z',
  userRestrictionType: null,
  ...known,
});

export function fromIphone(settings: Record<string, unknown>): FormerMember | undefined {
  const token = text(settings.auth_token);
  if (!token) return undefined;
  const id = count(settings.user_id);
  const name = text(settings.name);
  return {
    token,
    personalInfo: {
      id,
      email: text(settings.email),
      confirmed: flag(settings.isConfirmed),
      name,
      ituCode: '',
      mobilePhone: '',
      smsConfirmed: false,
      incommingRelationsCount: 0,
      withinMonthIncommingRelationCount: 0,
      withinWeekIncommingRelationCount: 0,
      incommingMatchesCount: 0,
      incommingFavoritesCount: 0,
      outcommingRelationsCount: 0,
      outcommingMatchesCount: 0,
      outcommingFavoritesCount: 0,
      pear: false,
      uniqueKey: '',
    },
    myProfile:
      settings.sex === undefined || settings.sex === null
        ? undefined
        : placeholder({ userId: id, name, gender: genderOf(settings.sex) }),
  };
}

/** Throws when an entry can't be read: the next start then tries again. */
export function fromAndroid({
  UserEntity,
  UserProfileEntity,
}: Record<string, unknown>): FormerMember | undefined {
  if (!UserEntity || !UserProfileEntity) return undefined;
  const user = wire(JSON.parse(text(UserEntity)));
  const profile = wire(wire(JSON.parse(text(UserProfileEntity))).profile);
  const token = text(user.auth_token);
  if (!token) return undefined;
  const id = count(user.user_id);
  const name = text(user.name);
  return {
    token,
    personalInfo: {
      id,
      email: '',
      confirmed: flag(user.confirmed),
      name,
      ituCode: text(user.itu_code),
      mobilePhone: text(user.mobile_phone),
      smsConfirmed: flag(user.sms_confirmed),
      incommingRelationsCount: count(user.incomming_relations_count),
      withinMonthIncommingRelationCount: count(user.within_month_incomming_relation_count),
      withinWeekIncommingRelationCount: 0,
      incommingMatchesCount: count(user.incomming_matches_count),
      incommingFavoritesCount: count(user.incomming_favorites_count),
      outcommingRelationsCount: count(user.outcomming_relations_count),
      outcommingMatchesCount: count(user.outcomming_matches_count),
      outcommingFavoritesCount: count(user.outcomming_favorites_count),
      pear: false,
      uniqueKey: text(profile.unique_key),
    },
    myProfile: placeholder({
      userId: id,
      name,
      gender: genderOf(profile.sex),
      age: count(profile.age),
      isYellowcard: flag(profile.yellowcard),
      isPrivate: flag(user.is_private),
      ageConfirmedAt: text(profile.ageConfirmedAt) || null,
    }),
  };
}
