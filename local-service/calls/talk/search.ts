/*
 * Searches the member's conversations for keywords and answers in two shapes: the messages
 * themselves, or a count for each conversation. Both calls start from `hits`, which does the
 * matching and leaves out hidden partners and hidden messages, and then page what it gives.
 * total_count is taken before paging and counts messages in the first case, conversations in the
 * second.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { ok } from '../../core/reply.ts';
import { inJapan } from '../../core/times.ts';
import { partner } from '../../records/matches.ts';
import { isHidden } from '../../records/messages.ts';
import { matchIdOf } from '../../world/chats.ts';
import type { ChatMessage } from '../../world/chats.ts';
import { conversationsOf } from '../../world/conversations.ts';

const pageSize = 20;

/** The texts that hold every keyword, conversation by conversation, the newest first. */
function hits(request: MemberRequest): { otherId: number; messages: ChatMessage[] }[] {
  const { me, world, query } = request;
  // "Tea,,Cake" becomes "tea" and "cake". The empty piece between the commas has to go, as every
  // text includes it.
  const words = query
    .text('keywords')
    .toLowerCase()
    .split(',')
    .filter((word) => word.trim() !== '');
  // With no words left, `every` below would hold for each message and return whole conversations.
  if (words.length === 0) return [];
  return conversationsOf(me, world)
    .filter(({ other }) => !world.marks.has('hidden', me.id, other.id))
    .map(({ other, room }) => ({
      otherId: other.id,
      messages: world.chats
        .in(room)
        .filter((message) => {
          // Other kinds of message count as an empty text, which holds no word, so they are never
          // found. Lower case on both sides makes the search ignore case.
          const text = message.type === 'text' ? (message.content ?? '').toLowerCase() : '';
          return words.every((word) => text.includes(word)) && !isHidden(message, me, world);
        })
        .toReversed(),
    }))
    .filter(({ messages }) => messages.length > 0);
}

const searchMessages = memberCall('GET', '/v1/users/search_message', 'query', (request) => {
  const { me, world, query, origin } = request;
  // Narrows the search to one conversation; without it, all of them are searched.
  const only = query.number('user_match_id');
  // `hits` puts the newest first only within a conversation, so the joined list is sorted again,
  // by falling id. This has to happen before paging. The sort works in place, on the new array
  // that filter made.
  const found = hits(request)
    .flatMap(({ messages }) => messages)
    .filter((message) => only === undefined || matchIdOf(message.from, message.to) === only)
    .sort((one, other) => other.id - one.id);
  // The profile is the partner's, whoever wrote: `to` for a message the member sent, `from` for
  // one they got. is_read goes out as 0 or 1.
  return ok({
    result: true,
    message: '',
    response: pageOf(found, query, pageSize).map((message) => ({
      id: message.id,
      user_match_id: matchIdOf(message.from, message.to),
      sender_user_id: message.from,
      receiver_user_id: message.to,
      message: message.content,
      created_at: inJapan(message.at),
      is_read: Number(message.isRead),
      is_blur: false,
      profile: partner(world.account(message.from === me.id ? message.to : message.from)!, me, world, origin),
    })),
    loaded_page_index: pageNumber(query),
    loaded_page_count: pageSize,
    total_count: found.length,
  });
});

const countKeywords = memberCall('GET', '/v1/users/count_keyword', 'query', (request) => {
  const { me, world, query, origin } = request;
  // One entry stands for one conversation, so a page holds up to 20 conversations, while each
  // count covers all hits in its own.
  const found = hits(request);
  return ok({
    result: true,
    message: '',
    response: pageOf(found, query, pageSize).map(({ otherId, messages }) => ({
      user_match_id: matchIdOf(me.id, otherId),
      count: messages.length,
      profile: partner(world.account(otherId)!, me, world, origin),
    })),
    loaded_page_index: pageNumber(query),
    loaded_page_count: pageSize,
    total_count: found.length,
  });
});

export const talkSearchCalls = [searchMessages, countKeywords];
