import { z } from 'zod';

import { Gender } from '@/api/gender';
import { record } from '@/api/record';
import { messageTypes } from '@/realtime/records';

/** The room of two matched members, with the latest message. The spelling is the service's own. */
export const Match = record('Match', () =>
  z.object({
    id: z.number(),
    /** The chat room: both members' ids, the smaller one first, joined by "+". */
    room_id: z.string(),
    message_presence: z.boolean(),
    message: z.string().nullable(),
    message_type: z.enum([...messageTypes, 'image']).nullable(),
    can_open_message: z.boolean().nullable(),
    undisplayed_user: z.boolean(),
    outcomming_favorite_user: z.boolean(),
    matched_at: z.string(),
    last_updated_at: z.string(),
    unread_count: z.number(),
    lastest_message_sender_is_mine: z.boolean().nullable(),
    can_review: z.boolean(),
    outcomming_block: z.boolean(),
    outcomming_block_at: z.string().nullable(),
    incomming_block: z.boolean(),
    incomming_block_at: z.string().nullable(),
    is_instant_dating: z.boolean(),
  }),
);
export type Match = z.infer<ReturnType<typeof Match.schema>>;

/** The partner. */
export const Profile = record('MatchProfile', () =>
  z.object({
    user_id: z.number(),
    name: z.string(),
    sex_enum: z.enum(Gender),
    age: z.number(),
    prof_address: z.string().nullable(),
    height: z.number().nullable(),
    prof_job: z.string().nullable(),
    online: z.boolean(),
    current_sign_in_at: z.string().nullable(),
    deleted_at: z.string().nullable(),
    centurion_charging_member: z.boolean(),
    centurion_badge_display: z.boolean(),
    gold_charging_member: z.boolean().optional(),
    unique_key: z.string(),
    yellowcard: z.boolean(),
    read_yellowcard: z.boolean(),
    profile_image: z.string().nullable(),
    /** An official account of the service. */
    user_manager: z.boolean(),
    /** Ages from which the partner hides. */
    blacklist_ages: z.array(z.number()),
  }),
);
export type Profile = z.infer<ReturnType<typeof Profile.schema>>;

/** The date that the two have arranged. */
export const CurrentAppointment = record('CurrentAppointment', () =>
  z.object({
    id: z.number(),
    user_match_id: z.number(),
    status: z.string(),
    offer_user_id: z.number(),
    offered_at: z.string(),
    target_date: z.string(),
    offer_comment: z.string(),
    offer_confirmed_user_id: z.number(),
    offer_confirmed_at: z.string(),
    cancel_offer_user_id: z.number().nullable(),
    cancel_reason: z.string().nullable(),
    cancel_offered_at: z.string().nullable(),
    cancel_confirmed_user_id: z.number().nullable(),
    cancel_confirmed_at: z.string().nullable(),
    is_read: z.boolean(),
    created_at: z.string(),
    updated_at: z.string(),
  }),
);

/** A row of the Talk tab's lists. */
export const Matches = record('Matches', () =>
  z.object({
    match: Match.schema(),
    profile: Profile.schema(),
    is_private: z.boolean(),
    current_appointment: CurrentAppointment.schema().nullable(),
    voice_call_allow: z.boolean(),
    video_call_allow: z.boolean(),
    /** Of a row that a search made: the message that holds the keywords. */
    message_id: z.number().optional(),
  }),
);
export type Matches = z.infer<ReturnType<typeof Matches.schema>> & {
  /** Stands above the others; the client's own mark. */
  pinned?: boolean;
};

/** What comes with each page of rows. */
export const MatchesPage = record('MatchesPage', () =>
  z.object({ loadedPageCount: z.number(), hasNewMatch: z.boolean().optional() }),
);

export const SearchCountKeywords = record('SearchCountKeywords', () =>
  z.object({ user_match_id: z.number(), count: z.number() }),
);
export type SearchCountKeywords = z.infer<ReturnType<typeof SearchCountKeywords.schema>>;

export const CountKeywordsPage = record('CountKeywordsPage', () =>
  z.object({ loadedPageIndex: z.number(), loadedPageCount: z.number(), totalCount: z.number() }),
);

export const UnreadMessageCount = record('UnreadMessageCount', () =>
  z.object({ result: z.literal(true), message: z.string(), unread_message_count: z.number() }),
);
export type UnreadMessageCount = z.infer<ReturnType<typeof UnreadMessageCount.schema>>;
