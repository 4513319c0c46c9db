/*
 * Builds the answer that gives a client its token, the basic account data and the tallies of
 * likes, matches and favorites. The tallies are counted afresh from the world at each call and
 * spread into the same flat record.
 */
import type { Country } from '../masters/index.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';

/** The member's tallies; the service spells them so. */
interface Counts {
  incomming_relations_count: number;
  within_month_incomming_relation_count: number;
  /**
   * An estimate, not a count: a quarter of all received likes, rounded.
   */
  within_week_incomming_relation_count: number;
  incomming_matches_count: number;
  incomming_favorites_count: number;
  outcomming_relations_count: number;
  outcomming_matches_count: number;
  outcomming_favorites_count: number;
}

/**
 * With 86 likes on the account and 2 more in the world, received is 88 and the week gets 22. The
 * same total serves as the month's number.
 */
function counts(account: Account, { bonds, favorites }: World): Counts {
  const received = account.likesThisMonth + bonds.likesTo(account.id).length;
  // A match belongs to both sides, so one number fills both the incoming and the outgoing tally.
  const matches = bonds.matchesOf(account.id).length;
  return {
    incomming_relations_count: received,
    within_month_incomming_relation_count: received,
    within_week_incomming_relation_count: Math.round(received / 4),
    incomming_matches_count: matches,
    incomming_favorites_count: favorites.count(account.id),
    outcomming_relations_count: bonds.likesFrom(account.id).length,
    outcomming_matches_count: matches,
    outcomming_favorites_count: favorites.of(account.id).length,
  };
}

/**
 * Typed by Country, so a new country does not compile without its code.
 */
export const ituCodes: Record<Country, string> = { JP: '81', ID: '62' };

/** What a client learns about the account when it signs in or finishes the registration. */
interface LoginRecord extends Counts {
  result: true;
  message: string | null;
  auth_token: string;
  user_id: number;
  name: string;
  /**
   * An empty string on the account is sent as null, and likewise for the phone.
   */
  email: string | null;
  mobile_phone: string | null;
  unconfirmed_email: string | null;
  unconfirmed_mobile_phone: string | null;
  itu_code: string;
  /**
   * This and sms_confirmed both come from the account's single confirmed flag.
   */
  confirmed: boolean;
  sms_confirmed: boolean;
  pear: boolean;
  unique_key: string;
}

export function loginRecord(account: Account, world: World, token: string): LoginRecord {
  return {
    result: true,
    message: null,
    auth_token: token,
    user_id: account.id,
    name: account.name,
    email: account.email || null,
    mobile_phone: account.phone || null,
    unconfirmed_email: account.unconfirmedEmail,
    unconfirmed_mobile_phone: account.unconfirmedPhone,
    itu_code: ituCodes[account.country],
    confirmed: account.confirmed,
    sms_confirmed: account.confirmed,
    pear: world.switches.pear,
    unique_key: account.uniqueKey,
    ...counts(account, world),
  };
}
