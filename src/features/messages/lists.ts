/** The lists of the Talk tab: what they are called, and how their rows are ordered, joined and brought up to date. */
import { t } from '@/localization/translate';
import type { SocketMessageType } from '@/realtime/records';

import type { Match, Matches } from './records';

export type MatchListType = 'matching' | 'messaging' | 'unread' | 'unanswered';
/** "freeWord" holds what a search for keywords found. */
export type MessageFilterType = MatchListType | 'freeWord';

/** How many messages of each match hold the keywords, by the joined keywords and the match's id. */
export type KeywordCount = Readonly<Record<string, Readonly<Record<string, number>>>>;

type Rows = readonly Matches[];

/** The service and the client write times in different zones. */
const timeOf = ({ match }: Matches) => Date.parse(match.last_updated_at);

/** Newest first; the added row comes before others of its time. */
export const pushMessageAndSortByDate = (rows: Rows, row: Matches): Rows =>
  [row, ...rows].sort((one, other) => timeOf(other) - timeOf(one));

/** What a list shows: the pinned rows stand above the others. */
export const mergeMatchingList = (pinned: Rows, others: Rows): Rows =>
  pinned.length > 0 ? [...pinned, ...others] : others;

/** One row for each match, unread when any of its messages is. */
export function mergeMatchesUniqueMatchId(rows: Rows): Rows {
  const unread = new Set(rows.filter(({ match }) => match.unread_count > 0).map(({ match }) => match.id));
  const seen = new Set<number>();
  return rows.flatMap((row) => {
    const { match } = row;
    if (seen.has(match.id)) return [];
    seen.add(match.id);
    return unread.has(match.id) && match.unread_count !== 1
      ? { ...row, match: { ...match, unread_count: 1 } }
      : row;
  });
}

/**
 * The member's own message, or one of a room that is open: its row changes places with the first one. Only texts
 * and photos show in the lists.
 */
export function updateLatestMessage(roomId: string, message: string, messageType: string, rows: Rows): Rows {
  const text = { text: message, photo: t('messages.SentPhoto') }[messageType];
  const place = rows.findIndex(({ match }) => match.room_id === roomId);
  const row = rows[place];
  if (!row || text === undefined) return rows;
  const match: Match = { ...row.match, message: text, last_updated_at: new Date().toISOString() };
  const swapped = [...rows];
  swapped[place] = rows[0]!;
  swapped[0] = { ...row, match };
  return swapped;
}

const callTypes: readonly (string | null)[] = ['voice_call', 'video_call'];
/** A call without words is a missed one. */
export const isCall = (messageType: string | null) => callTypes.includes(messageType);

/** Whether lists can show it as it came. Gifts and hidden messages have a text that only the service knows. */
export const hasPreview = ({ content, message_type }: SocketMessageType) =>
  Boolean(content) || isCall(message_type);

/** A message that the member has received: its row moves to the front. */
export function unshiftMatches(rows: Rows, message: SocketMessageType, userId: number | undefined): Rows {
  const row = rows.find(({ match }) => match.id === message.match_id);
  if (!row || !userId || message.fromID === userId) return rows;
  const { timestamp } = message;
  const match: Match = {
    ...row.match,
    message: hasPreview(message) ? message.content : row.match.message,
    message_type: message.image_url ? 'photo' : message.message_type,
    unread_count: row.match.unread_count + 1,
    lastest_message_sender_is_mine: false,
    last_updated_at: timestamp ? new Date(timestamp * 1000).toISOString() : row.match.last_updated_at,
  };
  return [{ ...row, match }, ...rows.filter((other) => other !== row)];
}

/** How many messages of the match hold the keywords: one, until the service has counted them. */
export const searchResultCount = (
  { id }: Pick<Match, 'id'>,
  keywords: readonly string[],
  counts: KeywordCount | undefined,
): number => counts?.[keywords.join(',')]?.[id] ?? 1;
