/*
 * Keeps the notes that a member writes about others, each with a text and, if wanted, a category.
 * Creating and updating both pass their input through `written`, so the same limits hold for both.
 * Updating and deleting first fetch the memo through `ownMemo`, which looks it up together with
 * the member's id. Reading joins each memo with the present state of the account it is about, so
 * names, ages and blocks are those of the moment of the request.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Language } from '../../core/texts.ts';
import { inJapan } from '../../core/times.ts';
import { masterName } from '../../masters/index.ts';
import { mainPicture } from '../../records/pictures.ts';
import type { Memo } from '../../world/memos.ts';
import { target } from '../target.ts';

const pageSize = 20;

/**
 * The place in this list makes the id: "Interesting" is 1 and "Other" is 5. Memos store that id,
 * so reordering or inserting entries would change the category of those already saved; new ones
 * belong at the end.
 */
const categories: Record<Language, string>[] = [
  { en: 'Interesting', ja: '気になる', id: 'Menarik' },
  { en: 'Talking', ja: 'やりとり中', id: 'Sedang ngobrol' },
  { en: 'Want to meet', ja: '会いたい', id: 'Ingin bertemu' },
  { en: 'Have met', ja: '会った', id: 'Sudah bertemu' },
  { en: 'Other', ja: 'その他', id: 'Lainnya' },
];

const readCategories = memberCall('GET', '/v2/users/get_memo_categories', 'query', ({ language }) =>
  ok({
    result: true,
    message: '',
    contents: categories.map((names, index) => ({ id: index + 1, name: names[language] })),
  }),
);

interface MemoEntry {
  memo_id: number;
  target_user_id: number;
  target_user_profile_image_was_accepted: string | null;
  target_user_name: string;
  target_user_age: number | null;
  /**
   * Left out altogether, not sent as null, when no name is found for the address.
   */
  target_user_prof_address?: { name: string };
  category_id: number | null;
  body: string | null;
  /** "2026-04-01 09:30:00 +0900" */
  updated_at: string;
  /**
   * When the account was deleted, not the memo.
   */
  deleted_at: string | null;
  blacklist_ages: number[];
  outcomming_block: boolean;
  incomming_block: boolean;
}

function entry({ world, me, origin }: MemberRequest, memo: Memo): MemoEntry {
  // The `!` rests on createMemo, which stores only ids that target has found. An account must stay
  // in the world after withdrawal for this to hold.
  const account = world.account(memo.about)!;
  // Looked up by the country of the account described.
  const address = masterName(account.country, 'prefecture', account.choices.addressId);
  // For updated_at, a text that begins "2026-04-01T09:30:00" is cut after its 19 characters, the T
  // becomes a space and the offset is put behind it.
  return {
    memo_id: memo.id,
    target_user_id: account.id,
    target_user_profile_image_was_accepted: mainPicture(account, origin),
    target_user_name: account.name,
    target_user_age: account.age,
    ...(address === null ? {} : { target_user_prof_address: { name: address } }),
    category_id: memo.categoryId,
    body: memo.body,
    updated_at: `${inJapan(memo.updatedAt).slice(0, 19).replace('T', ' ')} +0900`,
    deleted_at: account.deletedAt,
    blacklist_ages: account.blacklistAges,
    outcomming_block: world.bonds.blocks(me.id, account.id),
    incomming_block: world.bonds.blocks(account.id, me.id),
  };
}

const readMemos = memberCall('GET', '/v3/users/get_memo', 'query', (request) => {
  const { world, me, query } = request;
  const about = query.number('target_user_id');
  const category = query.number('category_id');
  // Each filter lets everything through when its field is missing; with both given, a memo has to
  // meet both.
  const memos = world.memos
    .of(me.id)
    .filter((memo) => about === undefined || memo.about === about)
    .filter((memo) => category === undefined || memo.categoryId === category);
  return ok({
    result: true,
    message: '',
    memos: pageOf(memos, query, pageSize).map((memo) => entry(request, memo)),
  });
});

/**
 * Counted in UTF-16 units, so many emoji count as two. A text of exactly 500 still passes.
 */
const longest = 500;

function written({ body }: MemberRequest): Pick<Memo, 'body' | 'categoryId'> {
  const text = body.text('body');
  const categoryId = body.number('category_id') ?? null;
  // No category is fine and stays null. Otherwise the id must hit an entry: 5 looks at index 4 and
  // passes, while 0 looks at -1 and 6 at 5, where nothing is found.
  if (text.length > longest || (categoryId !== null && !categories[categoryId - 1])) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  return { body: text, categoryId };
}

/** There is one memo about each member; writing another one replaces it. */
const createMemo = memberCall('POST', '/v2/users/create_memo', 'query', (request) => {
  const { world, me, body, language } = request;
  const about = target(request, body.number('target_user_id')).id;
  const held = world.memos.of(me.id).find((memo) => memo.about === about);
  // Passing on the held id is what makes this a replacement. `written` runs before save, so a
  // refused text leaves the old memo as it was.
  world.memos.save({ ...written(request), writer: me.id, about, ...(held ? { id: held.id } : {}) });
  return done(say(language, 'saved'));
});

function ownMemo({ world, me }: MemberRequest, id: number | undefined): Memo {
  // A missing id is looked up as 0. The member's id goes along because delete is later given
  // nothing but the memo's id.
  const memo = world.memos.find(me.id, id ?? 0);
  if (!memo) throw new Refusal('missing', errorCode.notFound, 404);
  return memo;
}

const updateMemo = memberCall('POST', '/v2/users/update_memo', 'query', (request) => {
  // Writer and subject come from the stored memo, so a request can change only the text and the
  // category. Leaving out the category clears it.
  const { id, writer, about } = ownMemo(request, request.body.number('memo_id'));
  request.world.memos.save({ id, writer, about, ...written(request) });
  return done(say(request.language, 'saved'));
});

const deleteMemo = memberCall('POST', '/v1/users/delete_memo', 'query', (request) => {
  // The field is called `id` here, but `memo_id` when updating.
  request.world.memos.delete(ownMemo(request, request.body.number('id')).id);
  return done();
});

export const memoCalls = [readCategories, readMemos, createMemo, updateMemo, deleteMemo];
