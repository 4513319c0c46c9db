/*
 * Turns a stored account into the record that a member gets about themselves. `ownProfile` spreads
 * the results of `chosenTexts` and `planFlags` into the profile and adds plain account values,
 * texts with their review state, pictures and movies split by role, tags, and like counts taken
 * from the world's bonds. The two helpers are exported because the profile that others see is
 * built from them as well, so a change in either alters both records.
 */
import { dateAreaName, masterName } from '../masters/index.ts';
import type { MasterKey } from '../masters/index.ts';
import type { ProfileTexts, Sex } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import { boostStatus } from '../world/boosts.ts';
import type { BoostStatus } from '../world/boosts.ts';
import type { World } from '../world/world.ts';
import { ownMovie } from './movies.ts';
import type { OwnMovie } from './movies.ts';
import { ownPicture, reviewed } from './pictures.ts';
import type { OwnPicture, ReviewedValue } from './pictures.ts';
import { ownTags } from './tags.ts';
import type { Tag } from './tags.ts';

type Text = string | null;

/** The display texts of what a member chose, as they stand in every full profile. */
export interface ChosenTexts {
  prof_address: Text;
  prof_figure: Text;
  prof_annual_income: Text;
  prof_job: Text;
  prof_educational_background: Text;
  prof_birth_place: Text;
  prof_have_child: Text;
  prof_request_until_meet: Text;
  prof_drinking_habit: Text;
  prof_smoking_habit: Text;
  prof_holiday: Text;
  prof_blood: Text;
  prof_date_convenient_time: Text;
  /**
   * Null rather than an empty list when no day is chosen; the two lists below are empty in that
   * case.
   */
  prof_date_convenient_day: string[] | null;
  visual_type_list: string[];
  personality_list: string[];
  /**
   * Area names in one string, joined by commas without spaces, and '' when no area is chosen. An
   * id without a name keeps its place as an empty text: three ids of which the second has no name
   * give 'A,,C'.
   */
  date_area: string;
}

/**
 * Names are looked up in the country of the account described, so they stay the same whichever
 * member is looking at the profile.
 */
export function chosenTexts({ country, choices }: Account): ChosenTexts {
  // An unanswered choice arrives here as null and goes on to `masterName` as it is; the fields
  // filled this way may hold null.
  const name = (key: MasterKey, id: number | null) => masterName(country, key, id);
  // Ids without a name are dropped, so positions in the result need not line up with the ids: of
  // [3, 9, 4] with no name for 9, two names remain. If none has a name the list is empty.
  const names = (key: MasterKey, ids: number[]) =>
    ids.map((id) => name(key, id)).filter((text) => text !== null);
  return {
    prof_address: name('prefecture', choices.addressId),
    prof_figure: name('figure', choices.figureId),
    prof_annual_income: name('annual_income', choices.annualIncomeId),
    prof_job: name('job', choices.jobId),
    prof_educational_background: name('education_background', choices.educationId),
    prof_birth_place: name('prefecture', choices.birthPlaceId),
    prof_have_child: name('have_child', choices.haveChildId),
    prof_request_until_meet: name('request_until_meet', choices.requestUntilMeetId),
    prof_drinking_habit: name('drinking_habit', choices.drinkingId),
    prof_smoking_habit: name('smoking_habit', choices.smokingId),
    prof_holiday: name('holiday', choices.holidayId),
    prof_blood: name('blood', choices.bloodId),
    prof_date_convenient_time: name('date_convenient_time', choices.dateConvenientTimeId),
    prof_date_convenient_day:
      choices.dateConvenientDayIds.length === 0
        ? null
        : names('date_convenient_day', choices.dateConvenientDayIds),
    visual_type_list: names('visual_type', choices.visualTypeIds),
    personality_list: names('personality', choices.personalityIds),
    date_area: choices.dateAreaIds.map((id) => dateAreaName(country, id) ?? '').join(','),
  };
}

/** The flags of a member's paid plans. */
export const planFlags = ({ membership }: Account) => ({
  gold_charging_member: membership.gold,
  only_gold_charging_member: membership.gold && !membership.vip,
  premium_charging_member: membership.premium,
  centurion_charging_member: membership.vip,
  centurion_badge_display: membership.vipBadgeDisplay,
});

/**
 * The plan flags are declared again here although they arrive through the spread of `planFlags`;
 * if one is renamed there, the compiler reports it missing in `ownProfile`.
 */
interface OwnProfileFields extends ChosenTexts {
  user_id: number;
  name: string;
  sex_enum: Sex;
  age: number;
  birthday: string;
  height: number | null;
  /**
   * Set to true without asking the account, whereas the profile that others see takes
   * `account.online`.
   */
  online: boolean;
  current_sign_in_at: string;
  yellowcard: boolean;
  /**
   * Fixed to false here; in a viewed profile it depends on a mark kept for each viewer.
   */
  read_yellowcard: boolean;
  unique_key: string;
  point: number;
  coin: number;
  cash: number;
  remain_relation_count: number;
  /**
   * True when none of normal, gold, premium and vip is set. `plus` is not part of the test, so a
   * member with nothing but that still has true here.
   */
  no_charging_member: boolean;
  normal_charging_member: boolean;
  quorel_plus_member: boolean;
  gold_charging_member: boolean;
  /**
   * Vip switches this off: a member with both gold and vip has false here, while
   * `gold_charging_member` stays true.
   */
  only_gold_charging_member: boolean;
  premium_charging_member: boolean;
  centurion_charging_member: boolean;
  centurion_badge_display: boolean;
  self_confirmed_at: Text;
  self_confirmed_by_raw_camera_at: Text;
  age_confirmed_at: Text;
  income_confirmed_at: Text;
  /**
   * Same value as `sex_enum`; both are read from `account.sex`.
   */
  sex: Sex;
  is_birthday_updated_at: boolean;
  prof_first_date_cost: Text;
  prof_marriage: Text;
  school_name: ReviewedValue;
  job_name: ReviewedValue;
  tweet: ReviewedValue;
  /**
   * Filled from the text that the account keeps under `introduction`.
   */
  comment: ReviewedValue;
  dream: ReviewedValue;
  date_place: ReviewedValue;
  good_place: ReviewedValue;
  hobby: ReviewedValue;
}

/** The answer to "who am I": the whole record counts as missing when one field is wrong. */
interface OwnProfile {
  result: true;
  profile: OwnProfileFields;
  /**
   * Includes pictures that have not passed the review, each with its state, since the list is
   * chosen by role alone.
   */
  profile_images: OwnPicture[];
  profile_raw_images: OwnPicture[];
  profile_movies: OwnMovie[];
  profile_raw_movies: OwnMovie[];
  genres: { genre: Tag }[];
  is_private: boolean;
  no_normal_charging_history: boolean;
  /**
   * The account's own `likesThisMonth` plus the likes to this member found in the bonds: 12 and 3
   * give 15.
   */
  within_month_incomming_relation_count: number;
  outcomming_relations_count: number;
  video_call_allow: boolean;
  voice_call_allow: boolean;
  boost_status: BoostStatus | null;
  created_at: string;
  user_restriction_type: Text;
}

export function ownProfile(account: Account, world: World, origin: string): OwnProfile {
  const { membership, certification, texts, edits } = account;
  // Pairs the accepted text with the edit under the same key. With 'Hi' accepted and a rejected
  // edit 'Hello', `value` and `was_rejected` are 'Hello' and `was_accepted` is 'Hi'. With neither
  // text nor edit, all three are '' and the status is 'blanked'.
  const text = (key: keyof ProfileTexts) => reviewed(texts[key], edits[key]);
  const pictures = (role: 'normal' | 'raw') =>
    account.pictures
      .filter((picture) => picture.role === role)
      .map((picture) => ownPicture(account, picture, origin));
  const movies = (role: 'normal' | 'raw') =>
    account.movies.filter((movie) => movie.role === role).map((movie) => ownMovie(account, movie, origin));
  // Inside `profile` the two spreads come first, so a field written out below them would win over
  // one of the same name from a helper.
  return {
    result: true,
    profile: {
      ...chosenTexts(account),
      ...planFlags(account),
      user_id: account.id,
      name: account.name,
      sex_enum: account.sex,
      age: account.age,
      birthday: account.birthday,
      height: account.height,
      online: true,
      current_sign_in_at: account.currentSignInAt,
      yellowcard: account.yellowcard,
      read_yellowcard: false,
      unique_key: account.uniqueKey,
      point: account.points,
      coin: account.coins,
      cash: account.cash,
      remain_relation_count: account.remainingLikes,
      no_charging_member: !(membership.normal || membership.gold || membership.premium || membership.vip),
      normal_charging_member: membership.normal,
      quorel_plus_member: membership.plus,
      self_confirmed_at: certification.selfConfirmedAt,
      self_confirmed_by_raw_camera_at: certification.selfConfirmedByRawCameraAt,
      age_confirmed_at: certification.ageConfirmedAt,
      income_confirmed_at: certification.incomeConfirmedAt,
      sex: account.sex,
      is_birthday_updated_at: account.hasChangedBirthday,
      prof_first_date_cost: null,
      prof_marriage: null,
      school_name: text('schoolName'),
      job_name: text('jobName'),
      tweet: text('tweet'),
      comment: text('introduction'),
      dream: text('dream'),
      date_place: text('datePlace'),
      good_place: text('goodPlace'),
      hobby: text('hobby'),
    },
    profile_images: pictures('normal'),
    profile_raw_images: pictures('raw'),
    profile_movies: movies('normal'),
    profile_raw_movies: movies('raw'),
    genres: ownTags(account, origin),
    is_private: account.isPrivate,
    no_normal_charging_history: !membership.everCharged,
    within_month_incomming_relation_count: account.likesThisMonth + world.bonds.likesTo(account.id).length,
    outcomming_relations_count: world.bonds.likesFrom(account.id).length,
    video_call_allow: account.videoCallAllow,
    voice_call_allow: account.voiceCallAllow,
    boost_status: boostStatus(account),
    created_at: account.createdAt,
    user_restriction_type: account.restriction,
  };
}
