/*
 * Serves the lists of the Talk tab and the actions that change them. The lists start from
 * conversationsOf, are narrowed by marks, blocks and the messages in the room, and leave as match
 * rows. Three marks carry state from one call to the next, each held for the member and one other:
 * 'hidden' takes someone out of the lists, 'pinned' moves them between lists, and 'seen match'
 * ends their being news. Bulk messages go out through writeMessage and so turn a new match into a
 * conversation with messages.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { matchRow } from '../../records/matches.ts';
import type { MatchRow } from '../../records/matches.ts';
import type { Account } from '../../world/account.ts';
import { partnerIn } from '../../world/chats.ts';
import { conversationsOf } from '../../world/conversations.ts';
import type { Conversation } from '../../world/conversations.ts';
import { writeMessage } from '../../world/deeds.ts';
import { filtersOf } from '../../world/search.ts';
import { target } from '../target.ts';

const pageSize = 20;

type Test = (request: MemberRequest, conversation: Conversation) => boolean;

const hasMessages: Test = ({ world }, { room }) => world.chats.in(room).length > 0;
const isPinned: Test = ({ world, me }, { other }) => world.marks.has('pinned', me.id, other.id);

/** The lists of the Talk tab by the names under which clients ask for them. */
const lists: Record<string, Test> = {
  // Whether the room holds a message decides between matching and messaging, so no conversation is
  // in both.
  matching: (request, conversation) => !hasMessages(request, conversation),
  // With undisplay_pinned a pinned conversation leaves this list, so a client that shows the
  // pinned list beside it gets each one once.
  messaging: (request, conversation) =>
    hasMessages(request, conversation) &&
    !(request.query.flag('undisplay_pinned') && isPinned(request, conversation)),
  pinned: (request, conversation) => hasMessages(request, conversation) && isPinned(request, conversation),
  unread: ({ world, me }, { room }) => world.chats.unreadIn(room, me.id) > 0,
  // Read, and not answered yet.
  leave_on_read: ({ world, me }, { room }) => {
    // The last message alone decides. One that the member sent has the partner in `to`, so a reply
    // takes the conversation off this list; an empty room gives undefined and stays out as well.
    const latest = world.chats.in(room).at(-1);
    return latest !== undefined && latest.to === me.id && latest.isRead;
  },
};

interface MatchPage {
  result: true;
  message: string;
  matchs: MatchRow[];
  loaded_page_index: number;
  /** The size of a full page. */
  loaded_page_count: number;
  disp_count: number;
  has_new_match: boolean;
}

/**
 * A match stops being news in two ways: by the mark that read_match sets, or by a first message in
 * the room, whoever wrote it.
 */
const isNews = ({ world, me }: MemberRequest, { other, room }: Conversation) =>
  world.chats.in(room).length === 0 && !world.marks.has('seen match', me.id, other.id);

const matches = memberCall('GET', '/v5/users/matchs', 'query', (request) => {
  const { me, world, query } = request;
  // The text is used as a key, so an empty match_type finds no test and is refused instead of
  // getting some default list.
  const list = lists[query.text('match_type')];
  if (!list) throw new Refusal('missing', errorCode.lackRequestParam);
  const tests = filtersOf(query);
  // Kept apart from `rows` because has_new_match is worked out from these: a new match is reported
  // even when match_type, the search filters or the page leave it out.
  const shown = conversationsOf(me, world).filter(
    ({ other }) =>
      !world.marks.has('hidden', me.id, other.id) &&
      !(query.flag('undisplay_withdrawal') && other.deletedAt !== null),
  );
  // Official accounts skip the search filters, but still have to belong to the list asked for.
  const rows = shown.filter(
    (conversation) =>
      list(request, conversation) &&
      tests.every((test) => conversation.other.isOfficial || test(conversation.other)),
  );
  return ok<MatchPage>({
    result: true,
    message: '',
    matchs: pageOf(rows, query, pageSize).map(({ other }) => matchRow(request, other)),
    loaded_page_index: pageNumber(query),
    loaded_page_count: pageSize,
    disp_count: pageSize,
    has_new_match: shown.some((conversation) => isNews(request, conversation)),
  });
});

const readMatches = memberCall('POST', '/v1/users/matchs/read_match', 'body', ({ me, world }) => {
  // The request names nobody: all present matches are marked at once, and isNews is false for them
  // from then on.
  for (const other of world.bonds.matchesOf(me.id)) world.marks.set('seen match', me.id, other, true);
  return done();
});

const pin = memberCall('POST', '/v1/users/matchs/update_pinned', 'body', (request) => {
  const { me, world, body } = request;
  // The room id is resolved to the partner as seen from this member. A room that yields no partner
  // and a partner without an account end in the same 404.
  const other = partnerIn(body.text('room_id'), me.id);
  if (other === undefined || !world.account(other)) throw new Refusal('missing', errorCode.notFound, 404);
  const pinned = body.flag('enabled');
  world.marks.set('pinned', me.id, other, pinned);
  return ok({ result: true, message: '', pinned });
});

/**
 * The rule that newMatches and sendToMany share: a withdrawn partner, or a block from either side,
 * rules out writing.
 */
const canWrite = ({ me, world }: MemberRequest, other: Account) =>
  other.deletedAt === null && !world.bonds.blocks(me.id, other.id) && !world.bonds.blocks(other.id, me.id);

/** New matches to whom the member has not written. */
const newMatches = memberCall('GET', '/v1/users/new_matching_list', 'query', (request) => {
  const { me, world } = request;
  const rows = conversationsOf(me, world).filter(
    (conversation) =>
      !hasMessages(request, conversation) &&
      canWrite(request, conversation.other) &&
      !world.marks.has('hidden', me.id, conversation.other.id),
  );
  // Not paged, unlike the lists above: all rows go out in one answer.
  return ok({ result: true, message: '', matchs: rows.map(({ other }) => matchRow(request, other)) });
});

const sendToMany = memberCall('POST', '/v1/users/send_bulk_messages', 'body', (request) => {
  const { me, world, body, language } = request;
  const message = body.text('message');
  // Checked before the loop, so a refused request has written to nobody.
  if (message === '') throw new Refusal('missing', errorCode.lackRequestParam);
  // Whoever left or blocked in the meantime doesn't stop the others from getting it.
  const others = body
    .ids('target_user_ids')
    .map((id) => world.account(id))
    .filter((other) => other && canWrite(request, other) && world.bonds.matched(me.id, other.id));
  // The filter has dropped ids without an account, though the type still allows undefined; hence
  // the `!`. For a reader called Aya, "Hi @@" becomes "Hi Aya". The name comes from a function
  // because replace would read signs such as `$&` in a plain string as patterns.
  for (const other of others) {
    // As in a template, the mark stands for the name of whoever reads it.
    const content = message.replace(/@@|＠＠/g, () => other!.name);
    writeMessage(request, me, other!, { type: 'text', content });
  }
  return done(say(language, 'saved'));
});

const hide = memberCall('POST', '/v2/users/outcomming/displays', 'body', ({ me, world, body }) => {
  // The ids are marked as they come, without a look at the accounts; the list of hidden members
  // below drops those for whom it finds none.
  for (const id of body.ids('target_user_ids')) world.marks.set('hidden', me.id, id, true);
  return done();
});

const hidden = memberCall('GET', '/v1/users/outcomming/displays', 'query', (request) => {
  const { me, world, query } = request;
  // Withdrawn members are left out of the answer, but their marks stay.
  const accounts = world.marks
    .about('hidden', me.id)
    .map((id) => world.account(id))
    .filter((account) => account !== undefined && account.deletedAt === null);
  return ok({
    result: true,
    message: '',
    profiles: pageOf(accounts, query, pageSize).map((account) => {
      // A whole match row is built and taken apart, so the room id and the block agree with what
      // the other lists say.
      const { profile, match } = matchRow(request, account!);
      return {
        profile,
        profile_images: profile.profile_image
          ? [{ main: true, image_opp_profile: profile.profile_image }]
          : [],
        room_id: match.room_id,
        incomming_block: match.incomming_block,
      };
    }),
  });
});

const unhide = memberCall('POST', '/v1/users/outcomming/displays/delete', 'query', (request) => {
  // Unlike hiding, this goes through target: for someone banned, withdrawn or from another country
  // it ends in a 404 and the mark stays set.
  const other = target(request, request.body.number('target_user_id'));
  request.world.marks.set('hidden', request.me.id, other.id, false);
  return done();
});

export const talkListCalls = [matches, readMatches, pin, newMatches, sendToMany, hide, hidden, unhide];
