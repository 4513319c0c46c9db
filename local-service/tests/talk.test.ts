/*
 * Exercises everything around conversations: their lists, hiding, keyword search, memos, templates
 * and messages to many. Each test sets its own situation and signs in afterwards, then changes
 * something through a request and reads the lists again to see the effect. Small helpers fetch a
 * list, reduce it to user ids and post JSON with the token in the body. The last test also reaches
 * into the service's world, to set up a block and to read the chats.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Client, Json } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

const be = (situation: string | string[], more: object = {}) =>
  local(service, 'situation', { situation, ...more });

/**
 * Asks for page 1 unless the query given by the caller says otherwise, as it is spread last.
 */
const list = async (client: Client, match_type: string, query: Record<string, string | number> = {}) =>
  (await client.ask('GET', '/v5/users/matchs', { query: { match_type, page: 1, ...query } })).body;

const names = (rows: Json[]): number[] => rows.map((row) => row.profile.user_id);

const post = (client: Client, path: string, json: object) =>
  client.call('POST', path, { json: { auth_token: client.token, ...json } });

test('each list of conversations holds its own, the newest first', async () => {
  await be('conversations');
  const woman = await signedIn(service, 'japaneseWoman');
  const everything = await list(woman, 'messaging');
  const times = everything.matchs.map((row: Json) => row.match.last_updated_at);
  // Sorting upwards and then reversing gives the newest first. Both calls return copies, so the
  // list being checked is not changed by the comparison.
  assert.deepEqual(times, times.toSorted().toReversed());
  assert.ok(everything.matchs.some((row: Json) => row.profile.user_manager));

  // A pinned conversation belongs to the messaging list too, and drops out of it only when
  // undisplay_pinned is sent.
  const [pinned] = names((await list(woman, 'pinned')).matchs);
  assert.ok(names(everything.matchs).includes(pinned!));
  assert.ok(!names((await list(woman, 'messaging', { undisplay_pinned: 1 })).matchs).includes(pinned!));
  // The situation has exactly one conversation with a withdrawn member, so the filtered list is
  // shorter by one.
  assert.equal(
    (await list(woman, 'messaging', { undisplay_withdrawal: 1 })).matchs.length,
    everything.matchs.length - 1,
  );

  const fresh = await list(woman, 'matching');
  assert.deepEqual([fresh.matchs.length, fresh.has_new_match], [4, true]);
  await post(woman, '/v1/users/matchs/read_match', {});
  // The flag is cleared by the read_match request. Fetching the list before it had left the flag
  // at true.
  assert.equal((await list(woman, 'matching')).has_new_match, false);

  const unread = (await list(woman, 'unread')).matchs;
  assert.ok(unread.length > 0 && unread.every((row: Json) => row.match.unread_count > 0));
  await post(woman, '/v1/users/read_message', { room_id: unread[0].match.room_id });
  // Reading one room takes just that conversation off the unread list.
  assert.equal((await list(woman, 'unread')).matchs.length, unread.length - 1);
});

test('a hidden member is out of the list until she is taken back', async () => {
  await be('conversations');
  const man = await signedIn(service, 'japaneseMan');
  const [first] = names((await list(man, 'messaging')).matchs);
  const hidden = async () =>
    names((await man.ask('GET', '/v1/users/outcomming/displays', { query: { page: 1 } })).body.profiles);
  const before = await hidden();
  await post(man, '/v2/users/outcomming/displays', { target_user_ids: String(first) });
  assert.ok(!names((await list(man, 'messaging')).matchs).includes(first!));
  // The newly hidden member comes first, ahead of those who were hidden already.
  assert.deepEqual(await hidden(), [first, ...before]);
  await man.ask('POST', '/v1/users/outcomming/displays/delete', {
    multipart: { target_user_id: String(first) },
  });
  assert.ok(names((await list(man, 'messaging')).matchs).includes(first!));
});

test('a keyword finds messages and counts them by conversation', async () => {
  await be('conversations');
  const man = await signedIn(service, 'indonesianMan');
  const query = { keywords: 'makan', page: 1 };
  const { body: count } = await man.ask('GET', '/v1/users/count_keyword', { query });
  const { body: found } = await man.ask('GET', '/v1/users/search_message', { query });
  // The total of the search must equal the sum over conversations, which ties the two requests to
  // the same set of messages.
  assert.equal(
    found.total_count,
    count.response.reduce((sum: number, row: Json) => sum + row.count, 0),
  );
  assert.ok(found.response.length > 1);
  // The search ignores case, so the check does too.
  assert.ok(found.response.every((hit: Json) => /makan/i.test(hit.message)));
  const [{ user_match_id, count: expected }] = count.response;
  const { body: one } = await man.ask('GET', '/v1/users/search_message', {
    query: { ...query, user_match_id },
  });
  // Narrowed to one conversation, the total must be the count given for it before.
  assert.equal(one.total_count, expected);
});

test('there is one memo about a member, and only its writer can change it', async () => {
  await be('fresh');
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const save = (client: Client, kind: string, multipart: Record<string, string>) =>
    client.ask('POST', `/v2/users/${kind}_memo`, { multipart });
  const read = async () =>
    (await woman.ask('GET', '/v3/users/get_memo', { query: { target_user_id: 102 } })).body.memos;
  assert.deepEqual(await read(), []);
  await save(woman, 'create', { target_user_id: '102', body: '山が好き' });
  // A second create about the same member replaces the first memo: reading gives one entry with
  // the new text and category, and an empty rest.
  await save(woman, 'create', { target_user_id: '102', body: '山とカレーが好き', category_id: '1' });
  const [memo, ...more] = await read();
  assert.deepEqual([memo.body, memo.category_id, more], ['山とカレーが好き', 1, []]);
  // Somebody else's memo is answered with 404, as if it did not exist, and the text is read again
  // to show that it was not touched.
  assert.equal((await save(man, 'update', { memo_id: String(memo.memo_id), body: 'x' })).status, 404);
  assert.equal((await read())[0].body, '山とカレーが好き');
});

test('templates arrive as JSON within the body and come back with numbers', async () => {
  await be('fresh');
  const woman = await signedIn(service, 'japaneseWoman');
  // A template without an id is a new one. It comes back with id 1 and is otherwise equal to what
  // was sent.
  const sent = { id: null, title: 'あいさつ', body: '@@さん、はじめまして', is_auto_applied: true };
  // The list is turned into a string first, so the body holds JSON within JSON.
  await post(woman, '/v1/users/message_templates', { templates: JSON.stringify([sent]) });
  const { body } = await woman.ask('GET', '/v1/users/message_templates');
  assert.deepEqual(body.templates, [{ ...sent, id: 1 }]);
});

test('a message to many reaches those who can still be reached', async () => {
  await be('conversations');
  const woman = await signedIn(service, 'japaneseWoman');
  const { body } = await woman.ask('GET', '/v1/users/new_matching_list');
  const ids = names(body.matchs);
  assert.equal(ids.length, 4);
  // The block is set after the ids were read, so the request still names a member who can no
  // longer be reached.
  service.world.bonds.setBlock(ids[0]!, 101, true);
  const sent = await post(woman, '/v1/users/send_bulk_messages', {
    target_user_ids: ids.join(','),
    message: '＠＠さん、はじめまして @@',
  });
  // One unreachable member does not make the whole request fail.
  assert.equal(sent.status, 200);
  // The list of new matches is empty afterwards, so it no longer holds the blocked member either.
  assert.deepEqual(names((await woman.ask('GET', '/v1/users/new_matching_list')).body.matchs), []);
  assert.deepEqual(service.world.chats.in(`101+${ids[0]}`), []);
  for (const id of ids.slice(1)) {
    const { name } = service.world.account(id)!;
    const contents = service.world.chats.in(`101+${id}`).map(({ content }) => content);
    // Both the full-width ＠＠ and the plain @@ are replaced by the name of the one who receives the
    // message, so every text is different.
    assert.deepEqual(contents, [`${name}さん、はじめまして ${name}`]);
  }
});
