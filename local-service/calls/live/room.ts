/*
 * Runs the live rooms: listing, starting, joining, leaving, commenting, giving gifts, changing the
 * wish and blocking viewers. Calls on a single live find it through liveOf, which refuses ended
 * lives and blocked members, and the caster's own calls go through ownLive on top. Checks and
 * payment come first; then the functions of world/casting.ts change the room. Starting and joining
 * both end in connected, which gives the member a role and a token.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { gifts } from '../../gifts.ts';
import { badgePath } from '../../pages/badges.ts';
import { listedMember } from '../../records/listedMember.ts';
import type { Account } from '../../world/account.ts';
import {
  admit,
  blockViewer,
  changeWish,
  comment,
  endLive,
  leaveLive,
  startLive,
  wishRecord,
} from '../../world/casting.ts';
import type { Live, LiveComment } from '../../world/lives.ts';
import { checkWords } from '../chat/words.ts';

/** What the room plays for the dearer gifts. */
const effects: Partial<Record<number, 'heart' | 'star' | 'balloon'>> = {
  4: 'balloon',
  5: 'heart',
  6: 'star',
  7: 'star',
};

/**
 * Gifts without an entry in effects get null. The name is picked in the reader's language.
 */
const readGifts = memberCall('GET', '/v1/livecasts/gifts', 'query', ({ language, origin }) =>
  ok({
    result: true,
    message: '',
    gifts: gifts.map(({ id, icon, color, name, coins }) => ({
      id,
      name: name[language],
      image: { image: { url: origin + badgePath(icon, color) } },
      point: coins,
      effect: effects[id] ?? null,
    })),
  }),
);

/** Neither of the two has blocked the other. */
const meet = ({ world, me }: MemberRequest, other: number) =>
  !world.bonds.blocks(me.id, other) && !world.bonds.blocks(other, me.id);

/**
 * The caster's account is taken to exist, so a live must not outlast it. Without a wish, beg
 * carries the empty value itself.
 */
const castRecord = ({ world, origin }: MemberRequest, live: Live) => ({
  id: live.id,
  unique_key: live.key,
  start_at: live.startedAt,
  // Also while it runs.
  end_at: '',
  beg: live.wish && wishRecord(live.wish),
  profile: listedMember(world.account(live.caster)!, origin),
});

const liveCasts = memberCall('GET', '/v1/livecasts', 'query', (request) => {
  const { world, me } = request;
  // Comes before the running lives are read, so that whatever it changes there shows in this same
  // reply.
  world.neighbours?.askedForLives(request, me);
  return ok({
    result: true,
    message: '',
    livecasts: world.lives
      .running()
      .filter(({ caster }) => world.account(caster)?.country === me.country && meet(request, caster))
      .map((live) => castRecord(request, live)),
  });
});

/** A live with the member's way into its channel. */
const connected = (request: MemberRequest, live: Live) => {
  // The role depends on nothing but being the caster, so a caster who joins her own live again
  // becomes publisher once more.
  const { world, me } = request;
  return ok({
    result: true,
    message: '',
    livecast: castRecord(request, live),
    livecast_connection: {
      id: live.id,
      role: live.caster === me.id ? 'publisher' : 'subscriber',
      token: world.lives.letIn(live, me.id),
      app_id: 'local',
    },
  });
};

/**
 * Shared by start and join; a null ageConfirmedAt means that the age isn't confirmed.
 */
function needsAge({ certification }: Account): void {
  if (certification.ageConfirmedAt === null) throw new Refusal('needsAgeCheck', errorCode.denied);
}

const start = memberCall('POST', '/v2/livecasts', 'query', (request) => {
  const { world, me, query } = request;
  needsAge(me);
  if (me.sex === 'male') throw new Refusal('onlyWomenCast', errorCode.denied);
  const [content, giftId] = [query.text('beg_content'), query.number('beg_gift_id')];
  // An empty text and a gift id of 0 count as missing too.
  if (!content || !giftId) throw new Refusal('missing', errorCode.lackRequestParam);
  checkWords(content);
  // The live is created after the last check, so a refusal leaves no half-made room. Neighbours
  // are told once it exists.
  const live = startLive(request, me, content, giftId);
  world.neighbours?.wentLive(request, live);
  return connected(request, live);
});

/** The live that the address names, as long as it runs and the member may be there. */
function liveOf(request: MemberRequest): Live {
  // An unknown key and an ended live get the same answer. The viewer's block in this room is
  // tested as well as the general blocks between the two members.
  const live = request.world.lives.get(request.query.text('key'));
  if (!live) throw new Refusal('liveIsOver', errorCode.notFound);
  if (live.blocked.has(request.me.id) || !meet(request, live.caster)) {
    throw new Refusal('blocked', errorCode.denied);
  }
  return live;
}

/**
 * Builds on liveOf, so an ended live is reported as over before the question of who owns it comes
 * up.
 */
function ownLive(request: MemberRequest): Live {
  const live = liveOf(request);
  if (live.caster !== request.me.id) throw new Refusal('onlyCaster', errorCode.denied);
  return live;
}

const join = memberCall('GET', '/v1/livecasts/:key', 'query', (request) => {
  const { me } = request;
  const live = liveOf(request);
  // The caster enters without the age check and without being admitted as a viewer.
  if (live.caster !== me.id) {
    needsAge(me);
    admit(request, live, me.id);
  }
  return connected(request, live);
});

const leave = memberCall('DELETE', '/v1/livecasts/:key', 'query', (request) => {
  const live = liveOf(request);
  // One address with two outcomes: for the caster the live ends for everybody, for a viewer just
  // the own visit ends.
  if (live.caster === request.me.id) endLive(request, live);
  else leaveLive(request, live, request.me.id);
  return done();
});

/**
 * A comment and a gift share one shape, and giftId alone tells them apart: null means a comment.
 * The sender's account must still exist.
 */
const commentRecord = ({ world, origin }: MemberRequest, { id, from, text, giftId }: LiveComment) => ({
  id,
  comment_type: giftId === null ? 'comment' : 'gift',
  comment: text,
  livecast_gift_id: giftId,
  profile: listedMember(world.account(from)!, origin),
});

/**
 * Takes comments from the front of the stored list, 30 unless count says otherwise. A count of 0
 * is kept and gives an empty list.
 */
const readComments = memberCall('GET', '/v1/livecasts/:key/comments', 'query', (request) =>
  ok({
    result: true,
    message: '',
    livecast_comments: liveOf(request)
      .comments.slice(0, request.query.number('count') ?? 30)
      .map((stored) => commentRecord(request, stored)),
  }),
);

function payForGift(me: Account, id: number | undefined): { giftId: number } {
  const gift = gifts.find((candidate) => candidate.id === id);
  if (!gift) throw new Refusal('missing', errorCode.lackRequestParam);
  // Having exactly the price is enough: 50 coins buy a gift of 50 and leave 0. The check before
  // the subtraction keeps the balance from going negative.
  if (me.coins < gift.coins) throw new Refusal('lackCoins', errorCode.lackPoint);
  me.coins -= gift.coins;
  return { giftId: gift.id };
}

function checkedText(me: Account, text: string): { text: string } {
  if (text.trim() === '') throw new Refusal('missing', errorCode.lackRequestParam);
  // Any one of the four plans is enough. Gifts don't pass through here, so they need no plan.
  const { normal, gold, premium, vip } = me.membership;
  if (!normal && !gold && !premium && !vip) throw new Refusal('needsPlan', errorCode.denied);
  checkWords(text);
  return { text };
}

const post = memberCall('POST', '/v1/livecasts/:key/comments', 'query', (request) => {
  const { me, body } = request;
  const live = liveOf(request);
  const isGift = body.number('comment_type') === 1;
  // Both branches return just their own part of the draft, a giftId or a text. A missing comment
  // becomes an empty text, which checkedText refuses.
  const draft = isGift
    ? payForGift(me, body.number('gift_id'))
    : checkedText(me, String(body.values['comment'] ?? ''));
  // By now a gift is paid for, so the coin value in the reply is the balance after the purchase.
  const { stored, isWished } = comment(request, live, me, draft);
  return ok({
    result: true,
    message: '',
    livecast_comment: commentRecord(request, stored),
    coin: me.coins,
    send_beg_gift: isWished,
  });
});

const wish = memberCall('PATCH', '/v1/livecasts/:key/begs', 'query', (request) => {
  const { query } = request;
  const live = ownLive(request);
  const content = query.text('beg_content');
  const giftId = query.number('beg_gift_id');
  // One of the two is enough, unlike at the start of a live, where both are required.
  if (!content && !giftId) throw new Refusal('missing', errorCode.lackRequestParam);
  checkWords(content);
  // Spreading an empty or missing value adds no key, so changeWish receives only the parts that
  // were sent.
  const changed = changeWish(request, live, { ...(content && { content }), ...(giftId && { giftId }) });
  return ok({ result: true, message: '', beg: wishRecord(changed) });
});

const block = memberCall('POST', '/v1/livecasts/:key/blocks', 'query', (request) => {
  const { query } = request;
  const live = ownLive(request);
  const viewer = query.number('target_user_id');
  // The reason has to be present, but its text isn't passed on.
  if (!viewer || !query.text('reason')) throw new Refusal('missing', errorCode.lackRequestParam);
  blockViewer(request, live, viewer);
  return done();
});

export const roomCalls = [readGifts, liveCasts, start, join, leave, readComments, post, wish, block];
