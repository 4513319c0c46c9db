import { wire, type Wire } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { filterQuery, flag, ids, range, type QueryField } from '@/features/searchFilter/filterQuery';
import {
  SearchFilterOptionsId as Id,
  type MatchFilterSet,
} from '@/features/matchedUserFilterSetting/records';

import type { MatchListType } from './lists';
import {
  CountKeywordsPage,
  Matches,
  MatchesPage,
  SearchCountKeywords,
  type Matches as MatchesRow,
} from './records';

const filterFields: readonly QueryField<Id>[] = [
  ['can_date_today', Id.CanDateToday, flag],
  ['online_true', Id.Online, flag],
  ['age_range', Id.Age, range],
  ['user_profile_height_in', Id.Height, range],
  ['user_profile_prof_address_id_in', Id.LivesIn, ids],
  ['user_profile_prof_have_child_id_in', Id.Children, ids],
  ['user_profile_prof_birth_place_id_in', Id.Hometown, ids],
  ['user_profile_prof_figure_id_in', Id.BodyShape, ids],
  ['user_profile_prof_annual_income_id_in', Id.AnnualIncome, ids],
  ['user_profile_prof_job_id_in', Id.Occupation, ids],
  ['user_profile_prof_drinking_habit_id_in', Id.Alcohol, ids],
  ['user_profile_prof_smoking_habit_id_in', Id.Cigarette, ids],
  ['user_profile_prof_holiday_id_in', Id.Holiday, ids],
  ['user_profile_prof_request_until_meet_id_in', Id.RequestsUntilYouMeet, ids],
  ['login_date_range', Id.LastLogin, ids],
];

export const searchFiltersForRequestConverter = (filters: MatchFilterSet | null) =>
  filterQuery(filterFields, filters);

/** The lists under the names that the service gives them. */
const matchTypes: Record<MatchListType, string> = {
  matching: 'matching',
  messaging: 'messaging',
  unread: 'unread',
  unanswered: 'leave_on_read',
};

interface ListRequest {
  page: number;
  filters: MatchFilterSet | null;
  /** Asks for the pinned conversations, which the others then come without. */
  pinned: boolean;
}

export const fetchMessages = (type: MatchListType, { page, filters, pinned }: ListRequest) =>
  memberRequest({
    path: '/v5/users/matchs',
    quiet: true,
    query: {
      match_type: pinned ? 'pinned' : matchTypes[type],
      page,
      undisplay_withdrawal: 1,
      undisplay_pinned: type === 'messaging' && !pinned ? 1 : undefined,
      ...searchFiltersForRequestConverter(filters),
    },
  });

/** The lists keep the service's own spelling. */
export const asItIs = (row: Wire) => row;

/** A page of rows, and how many a full one has. */
export interface FetchMessagesSucceeded {
  rows: readonly MatchesRow[];
  sent: number;
  pageSize: number;
  /** Searches don't tell. */
  hasNewMatch?: boolean;
}

function parsePage(reply: Reply, field: string, read: (row: Wire) => unknown): FetchMessagesSucceeded {
  const { loadedPageCount, hasNewMatch } = parseReply(reply, MatchesPage);
  return { ...parseRows(reply, field, Matches, read), pageSize: loadedPageCount, hasNewMatch };
}

export const parseFetchMessagesResponse = (reply: Reply) => parsePage(reply, 'matchs', asItIs);

export const searchMessages = (page: number, keywords: readonly string[], matchId?: string) =>
  memberRequest({
    path: '/v1/users/search_message',
    query: { page, keywords, user_match_id: matchId },
    quiet: true,
  });

/** A message that holds the keywords, as a row of the lists. */
function rowOfHit(hit: Wire) {
  const profile = wire(hit.profile);
  const members = [Number(hit.sender_user_id), Number(hit.receiver_user_id)].sort((a, b) => a - b);
  const isMine = profile.user_id === hit.receiver_user_id;
  return {
    message_id: hit.id,
    match: {
      id: hit.user_match_id,
      room_id: members.join('+'),
      message_presence: true,
      message: hit.message,
      message_type: 'text',
      can_open_message: true,
      undisplayed_user: false,
      outcomming_favorite_user: false,
      // Nobody told when; no search shows it.
      matched_at: '2020-10-21T08:03:43.000+09:00',
      last_updated_at: hit.created_at,
      unread_count: !isMine && hit.is_read === 0 ? 1 : 0,
      lastest_message_sender_is_mine: isMine,
      can_review: false,
      outcomming_block: false,
      outcomming_block_at: null,
      incomming_block: false,
      incomming_block_at: null,
      is_instant_dating: false,
    },
    profile: {
      ...profile,
      current_sign_in_at: hit.created_at,
      centurion_charging_member: false,
      centurion_badge_display: false,
    },
    is_private: false,
    current_appointment: null,
    voice_call_allow: false,
    video_call_allow: false,
  };
}

export const parseSearchMessagesResponse = (reply: Reply) => parsePage(reply, 'response', rowOfHit);

export const countKeyword = (page: number, keywords: readonly string[]) =>
  memberRequest({ path: '/v1/users/count_keyword', query: { keywords, page }, quiet: true });

export function parseCountKeywordResponse(reply: Reply) {
  const { loadedPageIndex, loadedPageCount, totalCount } = parseReply(reply, CountKeywordsPage);
  return {
    counts: parseRows(reply, 'response', SearchCountKeywords, asItIs).rows,
    isLast: totalCount <= loadedPageIndex * loadedPageCount,
  };
}

export const updatePinned = (roomId: string, enabled: boolean) =>
  memberRequest({
    path: '/v1/users/matchs/update_pinned',
    json: { room_id: roomId, enabled: Number(enabled) },
    tokenIn: 'body',
    quiet: true,
  });

export const readMessage = (roomId: string) =>
  memberRequest({ path: '/v1/users/read_message', json: { room_id: roomId }, tokenIn: 'body', quiet: true });

/** The new matches were seen. */
export const readMatch = () =>
  memberRequest({ path: '/v1/users/matchs/read_match', json: {}, tokenIn: 'body', quiet: true });

export const unreadMessageCount = () =>
  memberRequest({ path: '/v1/users/unread_message_count', quiet: true });

export const hideUser = (targetUserIds: readonly number[]) =>
  memberRequest({
    path: '/v2/users/outcomming/displays',
    json: { target_user_ids: targetUserIds.join(',') },
    tokenIn: 'body',
    quiet: true,
  });
