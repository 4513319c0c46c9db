/** Conversations for tests: rows of the Talk tab's lists as the service sends them, and a service that has some. */
import type { Match, Matches, Profile } from '@/features/messages/records';
import type { Call, Replies } from '@/store/testStore';

/** The conversation with the member `id`. A higher one heard from each other later. */
export const conversation = (id: number, match: Partial<Match> = {}, profile: Partial<Profile> = {}) =>
  ({
    match: {
      id,
      room_id: `7+${id}`,
      message_presence: true,
      message: `From ${id}`,
      message_type: 'text',
      can_open_message: true,
      undisplayed_user: false,
      outcomming_favorite_user: false,
      matched_at: '2026-01-01T09:00:00+09:00',
      last_updated_at: new Date(Date.UTC(2026, 0, 1) + id * 60_000).toISOString(),
      unread_count: 0,
      lastest_message_sender_is_mine: false,
      can_review: false,
      outcomming_block: false,
      outcomming_block_at: null,
      incomming_block: false,
      incomming_block_at: null,
      is_instant_dating: false,
      ...match,
    },
    profile: {
      user_id: id,
      name: `Member ${id}`,
      sex_enum: 'female',
      age: 28,
      prof_address: '東京都',
      height: 160,
      prof_job: null,
      online: true,
      current_sign_in_at: null,
      deleted_at: null,
      centurion_charging_member: false,
      centurion_badge_display: false,
      unique_key: `key of ${id}`,
      yellowcard: false,
      read_yellowcard: false,
      profile_image: null,
      user_manager: false,
      blacklist_ages: [],
      ...profile,
    },
    is_private: false,
    current_appointment: null,
    voice_call_allow: false,
    video_call_allow: false,
  }) satisfies Matches;

const pageSize = 3;

/** A message of the member `partner` that a search for keywords has found. */
export const hit = (id: number, partner: number, isRead = 1) => ({
  id,
  user_match_id: partner,
  sender_user_id: partner,
  receiver_user_id: 7,
  message: `Hit ${id}`,
  created_at: '2026-01-01T09:00:00+09:00',
  is_read: isRead,
  is_blur: false,
  profile: conversation(partner).profile,
});

/** A service with these conversations, newest first, three to a page. Tests change the lists as they like. */
export function talkService(lists: Record<string, ReturnType<typeof conversation>[]>) {
  const rows = ({ query }: Call) => {
    const list = lists[query.match_type ?? ''] ?? [];
    const first = (Number(query.page) - 1) * pageSize;
    return {
      body: {
        result: true,
        message: '',
        matchs: list.slice(first, first + pageSize),
        loaded_page_index: Number(query.page),
        loaded_page_count: pageSize,
        disp_count: pageSize,
      },
    };
  };
  return { lists, replies: { 'GET /v5/users/matchs': rows } satisfies Replies };
}
