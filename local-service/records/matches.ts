/*
 * Builds the rows of the conversation list, each seen from one reader's side. matchRow gathers the
 * latest message, the marks, blocks and unread count between the two members, and takes the
 * partner's profile and the current appointment from their own builders. Swapping reader and
 * partner changes the result, as favorites, blocks and hidden messages have a direction.
 */
import type { Language } from '../core/texts.ts';
import { inJapan } from '../core/times.ts';
import type { Sex } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import { matchIdOf, roomOf } from '../world/chats.ts';
import type { MessageType } from '../world/chats.ts';
import type { World } from '../world/world.ts';
import { currentAppointment } from './appointments.ts';
import type { CurrentAppointment } from './appointments.ts';
import { listedMember } from './listedMember.ts';
import { isHidden, preview } from './messages.ts';

type Text = string | null;

interface Match {
  id: number;
  room_id: string;
  /**
   * False for a match without messages; message, message_type, can_open_message and the sender
   * flag are then null.
   */
  message_presence: boolean;
  message: Text;
  message_type: MessageType | null;
  /**
   * The opposite of isHidden for the latest message, so false means the row shows only a general
   * notice.
   */
  can_open_message: boolean | null;
  undisplayed_user: boolean;
  outcomming_favorite_user: boolean;
  matched_at: string;
  last_updated_at: string;
  unread_count: number;
  lastest_message_sender_is_mine: boolean | null;
  can_review: boolean;
  outcomming_block: boolean;
  /**
   * Null without a block; otherwise the time of the match, as no separate time of the block is
   * read.
   */
  outcomming_block_at: Text;
  incomming_block: boolean;
  incomming_block_at: Text;
  is_instant_dating: boolean;
}

/** The partner, as conversations and searches among them show. */
export interface Partner {
  user_id: number;
  name: string;
  sex_enum: Sex;
  age: number;
  prof_address: Text;
  height: number | null;
  prof_job: Text;
  online: boolean;
  current_sign_in_at: Text;
  deleted_at: Text;
  centurion_charging_member: boolean;
  centurion_badge_display: boolean;
  gold_charging_member: boolean;
  unique_key: string;
  yellowcard: boolean;
  read_yellowcard: boolean;
  profile_image: Text;
  user_manager: boolean;
  blacklist_ages: number[];
}

/** One row of the list of matches and conversations. */
export interface MatchRow {
  match: Match;
  profile: Partner;
  is_private: boolean;
  current_appointment: CurrentAppointment | null;
  voice_call_allow: boolean;
  video_call_allow: boolean;
}

/**
 * The fields after the spread must stay after it: read_yellowcard is false in the list record and
 * is replaced by what this reader has marked.
 */
export function partner(account: Account, reader: Account, world: World, origin: string): Partner {
  // Takes out two fields that Partner does not have. TypeScript does not complain about surplus
  // fields that arrive by a spread, so without this they would be sent along. The privacy flag
  // goes into the row itself instead.
  const { is_private: _, tweet: __, ...listed } = listedMember(account, origin);
  return {
    ...listed,
    current_sign_in_at: account.currentSignInAt,
    centurion_charging_member: account.membership.vip,
    centurion_badge_display: account.membership.vipBadgeDisplay,
    gold_charging_member: account.membership.gold,
    read_yellowcard: world.marks.has('read yellow card', reader.id, account.id),
  };
}

/**
 * What stays the same for all rows of one reader; the partner is passed separately.
 */
export interface Reading {
  world: World;
  me: Account;
  language: Language;
  origin: string;
}

export function matchRow({ world, me, language, origin }: Reading, other: Account): MatchRow {
  const { bonds, chats, marks } = world;
  const room = roomOf(me.id, other.id);
  // Relies on the room holding its messages from oldest to newest. An empty room gives undefined,
  // which the fields below turn into null or false.
  const latest = chats.in(room).at(-1);
  // Without a recorded match the partner's creation time is used, so matched_at and
  // last_updated_at have a value even then.
  const matchedAt = bonds.matchedAt(me.id, other.id) ?? other.createdAt;
  // Called once in each direction, since either member can block the other.
  const blockedSince = (from: number, to: number) => (bonds.blocks(from, to) ? inJapan(matchedAt) : null);
  return {
    match: {
      id: matchIdOf(me.id, other.id),
      room_id: room,
      message_presence: latest !== undefined,
      message: latest ? preview(latest, me, world, language) : null,
      message_type: latest?.type ?? null,
      can_open_message: latest ? !isHidden(latest, me, world) : null,
      undisplayed_user: marks.has('hidden', me.id, other.id),
      outcomming_favorite_user: world.favorites.has(me.id, other.id),
      matched_at: inJapan(matchedAt),
      last_updated_at: inJapan(latest?.at ?? matchedAt),
      unread_count: chats.unreadIn(room, me.id),
      lastest_message_sender_is_mine: latest ? latest.from === me.id : null,
      can_review: false,
      outcomming_block: bonds.blocks(me.id, other.id),
      outcomming_block_at: blockedSince(me.id, other.id),
      incomming_block: bonds.blocks(other.id, me.id),
      incomming_block_at: blockedSince(other.id, me.id),
      is_instant_dating: false,
    },
    profile: partner(other, me, world, origin),
    is_private: other.isPrivate,
    current_appointment: currentAppointment(world.appointments.active(me.id, other.id)),
    voice_call_allow: other.voiceCallAllow,
    video_call_allow: other.videoCallAllow,
  };
}
