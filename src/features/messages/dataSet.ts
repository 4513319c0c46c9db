/** One list of the Talk tab, and how it takes a page in. */
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import type { RefreshReason } from './actions';
import type { FetchMessagesSucceeded } from './api';
import type { Matches } from './records';

export interface MatchingMessages extends Paged, Paging {
  messages: readonly Matches[];
  /** It may lack a row, or what a page that was on its way didn't know yet. */
  needRefresh: boolean;
  /** The member has asked for it anew and sees that it comes. */
  isPulled: boolean;
}

export const initialMatchingMessages: MatchingMessages = {
  ...unasked,
  messages: [],
  needRefresh: false,
  isPulled: false,
};

export const list = pagedList(initialMatchingMessages, 'messages', {
  isFlat: true,
  id: ({ match }) => match.id,
});
/** For several messages of one match. */
export const hits = pagedList(initialMatchingMessages, 'messages', {
  isFlat: true,
  id: ({ match, message_id }) => message_id ?? match.id,
});

export const isBusy = ({ requesting, refreshing }: MatchingMessages) => requesting || refreshing;

export const needingRefresh = (set: MatchingMessages): MatchingMessages =>
  set.needRefresh ? set : { ...set, needRefresh: true };

/** As it stood when only its first page had come. */
function atItsBeginning(set: MatchingMessages): MatchingMessages {
  const { pageSize, left } = set.course ?? {};
  if (!pageSize || set.messages.length <= pageSize) return set;
  const messages = set.messages.slice(0, pageSize);
  return { ...set, messages, pageNumber: 2, isFinishedPaging: false, course: { pageSize, left } };
}

export function askedAnew(held: MatchingMessages, reason?: RefreshReason): MatchingMessages {
  const set = reason === 'entry' ? atItsBeginning(held) : held;
  const asked = set.hasFetched ? list.askedAnew(set) : list.asked(set);
  return { ...asked, needRefresh: false, isPulled: reason === 'pull' };
}

/** As it shows: only whoever pulls a list sees that it is fetched anew, the others go on reading. */
export function shownPaging(set: MatchingMessages): Partial<Paging> {
  const before = set.course?.before;
  if (!set.refreshing || set.isPulled || !before) return set;
  return { ...set, ...before, refreshing: false, requesting: !before.isFinishedPaging };
}

/** Rows that say what they said before stay the same objects, so that they aren't drawn again. */
function keepKnown(held: readonly Matches[], rows: readonly Matches[]): Matches[] {
  const known = new Map(held.map((row) => [row.match.id, row]));
  return rows.map((row) => {
    const old = known.get(row.match.id);
    return old && JSON.stringify(old) === JSON.stringify(row) ? old : row;
  });
}

const timeOf = ({ match }: Matches) => Date.parse(match.last_updated_at);

export function arrived(
  held: MatchingMessages,
  { rows: sentRows, sent, pageSize }: FetchMessagesSucceeded,
  reason?: RefreshReason,
): MatchingMessages {
  // A conversation that was released or pinned before any page had come stands there alone, wherever it belongs.
  const set = held.hasFetched || !held.course?.changes ? held : { ...held, messages: [] };
  const rows = keepKnown(held.messages, sentRows);
  const next = list.arrived(set, { rows, sent, pageSize });
  const last = rows.at(-1);
  if (reason !== 'news' || next.isFinishedPaging || !last) return next;
  // The newest page lies on top of the older ones. Without a row that both know, there may be others in between.
  if (!rows.some((row) => set.messages.includes(row))) return next;
  const fresh = new Set(rows.map(({ match }) => match.id));
  const older = set.messages.filter((row) => !fresh.has(row.match.id) && timeOf(row) <= timeOf(last));
  const course = { ...next.course, left: set.course?.left };
  return { ...next, ...set.course?.before, course, messages: [...next.messages, ...older] };
}

/** Pinned pages follow one another by themselves. */
export function pinnedArrived(set: MatchingMessages, page: FetchMessagesSucceeded): MatchingMessages {
  const next = arrived(set, { ...page, rows: page.rows.map((row) => ({ ...row, pinned: true })) });
  return next.isFinishedPaging ? next : list.asked(next);
}

/** A search only knows whether a match is unread, not how many of its messages are. */
const unread = (row: Matches): Matches => ({ ...row, match: { ...row.match, unread_count: 1 } });

export const countedUnread = (set: MatchingMessages, isMeant: (row: Matches) => boolean): MatchingMessages =>
  list.changed(set, (row) => (isMeant(row) && row.match.unread_count === 0 ? unread(row) : row));

/** A search sends message by message; the list shows each match once, unread when any of them is. */
export function foundArrived(set: MatchingMessages, page: FetchMessagesSucceeded): MatchingMessages {
  const matchIds = new Set(page.rows.flatMap(({ match }) => (match.unread_count > 0 ? match.id : [])));
  return countedUnread(arrived(set, page), ({ match }) => matchIds.has(match.id));
}

/** The messages of one match, newest first. */
export function hitsArrived(set: MatchingMessages, page: FetchMessagesSucceeded): MatchingMessages {
  const next = hits.arrived(set, page);
  const newestFirst = (one: Matches, other: Matches) =>
    timeOf(other) - timeOf(one) || (other.message_id ?? 0) - (one.message_id ?? 0);
  return { ...next, messages: next.messages.toSorted(newestFirst) };
}
