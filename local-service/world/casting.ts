import { gifts } from '../gifts.ts';
import type { Country } from '../masters/index.ts';
import { listedMember } from '../records/listedMember.ts';
import { mainPicture } from '../records/pictures.ts';
import type { Account } from './account.ts';
import type { Stage } from './announce.ts';
import { ranked } from './liveRanking.ts';
import type { Live, LiveComment, Wish } from './lives.ts';

/** The room in which men hear who starts and ends a live. */
const newsRoom = '_livecast_info';

const nobody = { user_id: null, name: null };

/** Something that concerns the whole room, in the shape of a comment. */
function tellRoom({ rooms }: Stage, live: Live, type: string, comment: number | string | null, more = {}) {
  rooms.send(live.key, {
    room: live.key,
    created_at: null,
    comment: { id: null, comment_type: type, comment, livecast_gift_id: null, profile: nobody },
    ...more,
  });
}

function tellNews(stage: Stage, live: Live, type: string): void {
  const account = stage.world.account(live.caster)!;
  const { user_id, name, age, prof_address } = listedMember(account, stage.origin);
  stage.rooms.sendToCountry(account.country, newsRoom, {
    type,
    unique_key: live.key,
    profile: { user_id, name, age, prof_address },
  });
}

/** How many watch, and the places in the month's ranking that some of them hold. */
function tellViewers(stage: Stage, live: Live): void {
  const country = stage.world.account(live.caster)!.country;
  const places = ranked(stage.world, country, 'subscriber').map(({ id }) => id);
  const medals = [...live.viewers].map((id) => places.indexOf(id) + 1).filter((place) => place > 0);
  tellRoom(stage, live, 'connection_count', live.viewers.size, {
    badge_members: medals.sort((one, other) => one - other),
  });
}

/** For whoever was let in, and never came into the channel. */
function unlessPresent({ world, rooms }: Stage, live: Live, member: number, work: () => void): void {
  world.later(world.lives.patience, () => {
    if (!rooms.engine.present(live.key).some(({ user_id }) => user_id === member)) work();
  });
}

/** Whoever still was live begins anew. */
export function startLive(
  stage: Stage,
  caster: Account,
  content: string,
  giftId: number,
  { isNews = true } = {},
): Live {
  const { world, rooms } = stage;
  const former = world.lives.of(caster.id);
  if (former) endLive(stage, former);
  const live = world.lives.start(caster.id);
  live.wish = { id: world.lives.nextId(), content, giftId };
  rooms.engine.open(live.key, {
    lets: (id, token) => live.tokens.get(id)?.has(token) ?? false,
    joined: ({ user_id }) => {
      if (user_id !== caster.id) joinLive(stage, live, user_id);
    },
    left: ({ user_id }) => {
      if (user_id === caster.id) endLive(stage, live);
      else leaveLive(stage, live, user_id);
    },
  });
  unlessPresent(stage, live, caster.id, () => endLive(stage, live));
  if (isNews) tellNews(stage, live, 'start_livecast');
  return live;
}

/** A caster whom the service plays is seen by her picture. */
export function playCaster({ rooms, origin }: Stage, live: Live, caster: Account): void {
  const picture = mainPicture(caster, origin) ?? '';
  rooms.engine.play(live.key, { user_id: caster.id, sends: true, picture });
}

/** Ends a live for everybody; with a reason when the service itself does. */
export function endLive(stage: Stage, live: Live, reason?: string): void {
  if (!stage.world.lives.remove(live)) return;
  const type = reason === undefined ? 'end_of_delivery' : 'force_end_of_delivery';
  tellRoom(stage, live, type, reason ?? null);
  tellNews(stage, live, type);
  stage.rooms.engine.close(live.key);
}

/** A viewer counts from the moment in which he is let in. */
export function admit(stage: Stage, live: Live, viewer: number): void {
  joinLive(stage, live, viewer);
  unlessPresent(stage, live, viewer, () => leaveLive(stage, live, viewer));
}

export function joinLive(stage: Stage, live: Live, viewer: number): void {
  if (live.viewers.has(viewer)) return;
  live.viewers.add(viewer);
  tellViewers(stage, live);
}

export function leaveLive(stage: Stage, live: Live, viewer: number): void {
  if (live.viewers.delete(viewer)) tellViewers(stage, live);
}

const giftLines: Record<Country, string> = {
  JP: '@@user_name@@さんが@@gift@@を贈りました',
  ID: '@@user_name@@ mengirim @@gift@@',
};

/** Shows a comment or a gift to the whole room; tells whether it fulfils the wish. */
export function comment(
  stage: Stage,
  live: Live,
  from: Account,
  post: { text: string } | { giftId: number },
): { stored: LiveComment; isWished: boolean } {
  const giftId = 'giftId' in post ? post.giftId : null;
  const stored: LiveComment = {
    id: stage.world.lives.nextId(),
    from: from.id,
    text: 'text' in post ? post.text : giftLines[from.country],
    giftId,
  };
  live.comments.unshift(stored);
  const isWished = giftId !== null && giftId === live.wish?.giftId;
  const gift = gifts.find(({ id }) => id === giftId);
  // A caster gets half of what a gift costs.
  if (gift) stage.world.account(live.caster)!.cash += gift.coins / 2;
  stage.rooms.send(live.key, {
    room: live.key,
    created_at: new Date().toISOString(),
    comment: {
      id: stored.id,
      comment_type: giftId === null ? 'comment' : 'gift',
      comment: stored.text,
      livecast_gift_id: giftId,
      profile: { user_id: from.id, name: from.name },
    },
    send_beg_gift: isWished,
  });
  return { stored, isWished };
}

export const wishRecord = ({ id, content, giftId }: Wish) => ({ id, content, livecast_gift_id: giftId });

export function changeWish({ world, rooms }: Stage, live: Live, change: Partial<Wish>): Wish {
  const wish = { content: '', giftId: 0, ...live.wish, ...change, id: world.lives.nextId() };
  live.wish = wish;
  rooms.send(live.key, {
    room: live.key,
    livecast_user_id: live.caster,
    created_at: new Date().toISOString(),
    type: 'update_beg',
    message: '',
    beg: wishRecord(wish),
  });
  return wish;
}

/** A viewer has to go, and can't come back to this live. */
export function blockViewer(stage: Stage, live: Live, viewer: number): void {
  live.blocked.add(viewer);
  live.tokens.delete(viewer);
  live.comments = live.comments.filter(({ from }) => from !== viewer);
  stage.rooms.send(live.key, {
    room: live.key,
    livecast_user_id: live.caster,
    created_at: new Date().toISOString(),
    type: 'livecast_block',
    block: { user_id: viewer },
  });
  stage.rooms.engine.remove(live.key, viewer);
  leaveLive(stage, live, viewer);
}
