/*
 * Builds the short record of a member that other records reuse, and the longer search row on top
 * of it. Ids of prefecture and job become names by way of the member's country, and picture
 * addresses are built on the given origin. searchRow spreads the list record first and then adds
 * or replaces fields, so its own values win.
 */
import { masterName } from '../masters/index.ts';
import type { Sex } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import { planFlags } from './ownProfile.ts';
import { mainPicture, pictureAddress, publicPictures } from './pictures.ts';

/**
 * One day in milliseconds.
 */
const days = 86_400_000;

/**
 * True for less than 259,200,000 ms after the account was created; at exactly three days it turns
 * false.
 */
export const isNew = (account: Account): boolean => Date.now() - Date.parse(account.createdAt) < 3 * days;

/** A member as every list shows them. */
export interface ListedMember {
  user_id: number;
  name: string;
  sex_enum: Sex;
  age: number;
  height: number | null;
  prof_address: string | null;
  prof_job: string | null;
  online: boolean;
  is_private: boolean;
  unique_key: string;
  yellowcard: boolean;
  /**
   * Sent as false here because this record knows no reader; partner replaces it with the reader's
   * own mark.
   */
  read_yellowcard: boolean;
  user_manager: boolean;
  profile_image: string | null;
  deleted_at: string | null;
  tweet: string | null;
  blacklist_ages: number[];
}

/**
 * The origin is needed only for the address of the main picture.
 */
export const listedMember = (account: Account, origin: string): ListedMember => ({
  user_id: account.id,
  name: account.name,
  sex_enum: account.sex,
  age: account.age,
  height: account.height,
  prof_address: masterName(account.country, 'prefecture', account.choices.addressId),
  prof_job: masterName(account.country, 'job', account.choices.jobId),
  online: account.online,
  is_private: account.isPrivate,
  unique_key: account.uniqueKey,
  yellowcard: account.yellowcard,
  read_yellowcard: false,
  user_manager: account.isOfficial,
  profile_image: mainPicture(account, origin),
  deleted_at: account.deletedAt,
  tweet: account.texts.tweet,
  blacklist_ages: account.blacklistAges,
});

/** A row of a search result: the list record with what the result cells and the profile behind them show at once. */
export interface SearchRow extends Omit<ListedMember, 'tweet'> {
  /**
   * Narrowed from the list record, since a missing tweet is sent here as an empty string instead
   * of null.
   */
  tweet: string;
  just_started: boolean;
  /**
   * Sent as the account stores it, without passing through inJapan.
   */
  created_at: string;
  current_sign_in_at: string;
  premium_charging_member: boolean;
  gold_charging_member: boolean;
  centurion_charging_member: boolean;
  centurion_badge_display: boolean;
  /**
   * The main picture is left out, because profile_image already carries it.
   */
  profile_sub_images: { image: string; sort_order: number }[];
  distance: number | null;
  /**
   * Filled for men only. Women, and men whose income has no name in the master list, get an empty
   * string.
   */
  income: string;
  /**
   * Either 'accepted' or an empty string, depending on whether a confirmation time exists.
   */
  income_certification_status: string;
}

export function searchRow(account: Account, origin: string): SearchRow {
  const plans = planFlags(account);
  return {
    ...listedMember(account, origin),
    tweet: account.texts.tweet ?? '',
    just_started: isNew(account),
    created_at: account.createdAt,
    current_sign_in_at: account.currentSignInAt,
    premium_charging_member: plans.premium_charging_member,
    gold_charging_member: plans.gold_charging_member,
    centurion_charging_member: plans.centurion_charging_member,
    centurion_badge_display: plans.centurion_badge_display,
    profile_sub_images: publicPictures(account)
      .filter((picture) => !picture.main)
      .map((picture) => ({
        image: pictureAddress(origin, account.id, picture.index),
        sort_order: picture.sortOrder,
      })),
    distance: null,
    income:
      account.sex === 'male'
        ? (masterName(account.country, 'annual_income', account.choices.annualIncomeId) ?? '')
        : '',
    income_certification_status: account.certification.incomeConfirmedAt === null ? '' : 'accepted',
  };
}
