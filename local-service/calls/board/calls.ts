/*
 * Runs the board on which members look for company on a day. A member has at most one post:
 * `write` refuses a second, while `edit` and `remove` work on the one that `world.posts.of` finds.
 * Writing and editing share `contents` for the checks and `newPhoto` for the picture, and the day
 * is checked when the post is first written. Reading takes the posts that the world shows this
 * member, narrows them by the query and then cuts out a page.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import type { Fields } from '../../core/fields.ts';
import { pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { listedPost, ownPost } from '../../records/post.ts';
import type { ListedPost, OwnPost } from '../../records/post.ts';
import type { Account } from '../../world/account.ts';
import { dayFromNow, dayOfLabel } from '../../world/posts.ts';
import type { Post } from '../../world/posts.ts';
import { editState } from '../../world/reviews.ts';
import { readPicture } from '../uploads.ts';

const pageSize = 20;

/** What the reader has narrowed the board to. */
function fits(query: Fields): (row: { post: Post; author: Account }) => boolean {
  const ages = query.range('age_range');
  // A range such as "2026-12-21..2026-12-24" includes both ends. Days are compared as text, which
  // works while the text order is the order of the dates. If either end is missing, days do not
  // narrow the board.
  const [from, to] = query.text('target_date_range').split('..');
  const word = query.text('freeword_bulletin_board').toLowerCase();
  const places = query.ids('meet_up_place_prof_address_ids');
  // An author's age may equal either limit. An empty word is contained in any text, so it lets
  // everything through; of several places one match is enough.
  return ({ post, author }) =>
    (!ages || (author.age >= ages[0] && author.age <= ages[1])) &&
    (!from || !to || (post.targetDate >= from && post.targetDate <= to)) &&
    `${post.body} ${post.placeText}`.toLowerCase().includes(word) &&
    (places.length === 0 || post.prefectureIds.some((id) => places.includes(id)));
}

const board = memberCall('GET', '/v3/users/bulletin_boards/', 'query', ({ me, world, query, origin }) => {
  // Filtered before paging, so that a page is filled with posts that fit.
  const posts = world.posts.readBy(me, world).filter(fits(query));
  return ok<{ result: true; message: string; response: ListedPost[]; disp_count: number }>({
    result: true,
    message: '',
    response: pageOf(posts, query, pageSize).map(({ post, author }) => listedPost(post, author, origin)),
    disp_count: pageSize,
  });
});

const readOwn = memberCall('GET', '/v4/users/bulletin_boards/edit', 'query', ({ me, world, origin }) => {
  const post = world.posts.of(me);
  return ok<{ result: true; message: string; response: OwnPost | null }>({
    result: true,
    message: '',
    response: post ? ownPost(post, me, origin) : null,
  });
});

/**
 * Also narrows the type, so that the counts are plain numbers once `contents` has checked them.
 */
const isPeople = (count: number | undefined): count is number =>
  count !== undefined && count >= 1 && count <= 5;

/** What can be written anew at any time; the day and its time stand once they are out. */
function contents({ body, world }: MemberRequest) {
  // Line breaks are made single characters before the length is measured; otherwise one sent as
  // "\r\n" would use up two of the 140.
  const [text, place] = [body.text('body').replaceAll('\r\n', '\n'), body.text('place_text')];
  const prefectureIds = body.ids('meet_up_place_prof_address_ids');
  const [manCount, womanCount] = [body.number('man_count'), body.number('woman_count')];
  const isTooLong = text.length > 140 || place.length > 20 || prefectureIds.length > 3;
  if (text === '' || isTooLong || !isPeople(manCount) || !isPeople(womanCount)) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  // The state is set anew with each writing and each edit, from the way reviews are set up in the
  // world.
  return {
    body: text,
    placeText: place,
    prefectureIds,
    manCount,
    womanCount,
    planId: body.number('date_plan_id') ?? null,
    budgetId: body.number('date_budget_id') ?? null,
    hideMatched: body.flag('hide_matched'),
    state: editState(world.review),
  };
}

/** The path of the photo that came with a post, if there is one. */
function newPhoto({ body, world }: MemberRequest): string | undefined {
  if (!body.has('image')) return undefined;
  const photo = readPicture(body.text('image'));
  // The number of photos stored so far and the time together make the path, which is also the key
  // in `sentPhotos`.
  const path = `/pictures/posts/${world.sentPhotos.size + 1}-${Date.now()}.jpg`;
  world.sentPhotos.set(path, photo);
  return path;
}

const write = memberCall('POST', '/v2/users/bulletin_boards', 'query', (request) => {
  const { me, world, body, language } = request;
  if (world.posts.of(me)) throw new Refusal('hasPost', errorCode.denied);
  const targetDate = dayOfLabel(body.text('target_date'), dayFromNow(me, 0));
  const timeSlot = body.number('time_slot');
  // The slot is compared with undefined because 0 is a number like the others and has to pass.
  if (!targetDate || timeSlot === undefined) throw new Refusal('missing', errorCode.lackRequestParam);
  // From today to three days ahead, both included: on the 21st, the 21st to the 24th. The days are
  // counted for this member by `dayFromNow`.
  if (targetDate < dayFromNow(me, 0) || targetDate > dayFromNow(me, 3)) throw new Refusal('dayIsOver');
  // `contents` is evaluated before `newPhoto`, so a post refused for its text or its counts stores
  // no picture.
  world.posts.write(me, { ...contents(request), targetDate, timeSlot, photo: newPhoto(request) ?? null });
  return done(say(language, 'saved'));
});

const edit = memberCall('POST', '/v2/users/bulletin_boards/edit', 'query', (request) => {
  const { me, world, body, language } = request;
  const post = world.posts.of(me);
  // The id has to be that of the present post, so a form opened on an earlier one cannot overwrite
  // it.
  if (!post || post.id !== body.number('target_id')) throw new Refusal('postIsGone', errorCode.notFound);
  // A new picture wins over `remove_image`; without either, the old one stays.
  const photo = newPhoto(request) ?? (body.flag('remove_image') ? null : post.photo);
  // Changes the post in place, so its id, day and time slot are kept.
  Object.assign(post, { ...contents(request), photo });
  return done(say(language, 'saved'));
});

const remove = memberCall('POST', '/v1/users/bulletin_boards/delete', 'query', ({ me, world, language }) => {
  if (!world.posts.of(me)) throw new Refusal('postIsGone', errorCode.notFound);
  world.posts.delete(me);
  return done(say(language, 'postDeleted'));
});

export const boardCalls = [board, readOwn, write, edit, remove];
