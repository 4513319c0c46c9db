/*
 * Tests what likes, locked media and safety checks cost, and how received likes are listed. `be`
 * sets the situation, `send` makes a like of the chosen kind, and `purse` reads points and likes
 * left, so most checks compare the purse before and after a step. The service is shared by the
 * tests, therefore each one calls `be` before it signs in.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Answer, Client } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

const be = (situation: string | string[], more: object = {}) =>
  local(service, 'situation', { situation, ...more });

/** Invented women of the Japanese service; the first one has everything that can be locked. */
const [first, second, third] = ['10001', '10002', '10003'];

/**
 * `way` is both the last part of the path and the choice of version: the direct message goes to
 * `v1`, the others to `v2`.
 */
const send = (client: Client, way: string, fields: Record<string, string>): Promise<Answer> =>
  client.ask('POST', `/v${way === 'create_direct_message' ? 1 : 2}/users/outcomming/relations/${way}`, {
    multipart: fields,
  });

async function purse(client: Client): Promise<[points: number, likes: number]> {
  const { body } = await client.ask('GET', '/v1/users/me/profile');
  return [body.profile.point, body.profile.remain_relation_count];
}

test('each kind of like costs what the screens say, and a refused one costs nothing', async () => {
  await be('fresh');
  const man = await signedIn(service, 'japaneseMan');
  // Her price is read before the first like, as the checks below subtract `relation_point` from
  // the 30 likes he starts with.
  const { body: her } = await man.ask('GET', `/v2/users/${first}/profile`);
  assert.deepEqual(await purse(man), [120, 30]);
  assert.equal((await send(man, 'create', { target_user_id: first! })).body.room_id, undefined);
  assert.deepEqual(await purse(man), [120, 30 - her.relation_point]);
  // A second like to the same woman is refused. That it cost nothing shows in the next look at the
  // purse, which accounts for the other two likes alone.
  assert.equal((await send(man, 'create', { target_user_id: first! })).body.result, false);
  await send(man, 'super_like', { target_user_id: first!, message: 'こんにちは' });
  await send(man, 'create', { target_user_id: second!, message: 'こんにちは' });
  // The super like and the like with words together take 8 points, from 120 to 112, and one like.
  assert.deepEqual(await purse(man), [112, 29 - her.relation_point]);
  const { body } = await send(man, 'create_direct_message', {
    target_user_id: third!,
    direct_message: 'true',
  });
  // A direct message opens a room at once, named after both user ids, and takes 10 points, from
  // 112 to 102, but no like.
  assert.equal(body.room_id, `102+${third}`);
  assert.deepEqual(await purse(man), [102, 29 - her.relation_point]);

  await be('no points');
  for (const way of ['create', 'super_like', 'create_direct_message']) {
    // `way` is passed as the message of the assertion, so a failure tells which kind was not
    // refused.
    const refused = await send(man, way, { target_user_id: first!, message: way === 'create' ? '' : 'やあ' });
    assert.deepEqual([refused.status, refused.body.error_code], [422, 8], way);
  }
  // A refusal must also leave no like behind in the service's state, not just an untouched purse.
  assert.deepEqual((await local(service, 'state?member=japaneseMan')).body.likesFrom, []);
});

test('a like to a popular woman costs more, unless it answers hers', async () => {
  for (const [situation, cost] of [
    ['fresh', 2],
    ['liked by all', 1],
  ] as const) {
    await be(situation);
    const man = await signedIn(service, 'japaneseMan');
    // The likes are read anew in each situation, so the check rests on the difference: 2 for the
    // same woman when fresh, 1 when she already likes him.
    const [, likes] = await purse(man);
    await send(man, 'create', { target_user_id: second! });
    assert.deepEqual(await purse(man), [120, likes - cost], situation);
  }
});

test('received likes come page by page, and skipped ones have a list of their own', async () => {
  await be('many likes');
  const woman = await signedIn(service, 'japaneseWoman');
  const read = async (page: number) => {
    // Each page comes in sections, which are flattened here into plain user ids in the order
    // shown.
    const { body } = await woman.ask('GET', '/v6/users/incomming/relations/', { query: { page } });
    return body.data.profiles.flatMap((section: { profiles: { profile: { user_id: number } }[] }) =>
      section.profiles.map((row) => row.profile.user_id),
    );
  };
  const pages = [await read(1), await read(2), await read(3)];
  assert.deepEqual(
    pages.map((page) => page.length),
    [20, 20, 5],
  );
  // The sizes alone would not notice somebody listed twice; 45 different ids prove that the pages
  // do not overlap.
  assert.equal(new Set(pages.flat()).size, 45);

  const unread = async () =>
    (await woman.ask('GET', '/v1/users/incomming/relations/unread_count')).body.unread_relations_count;
  // Five are still unread although all three pages were fetched, so reading the list does not
  // clear this count.
  assert.equal(await unread(), 5);
  // The first one on page 1 is among the unread, as skipping it lowers the count from 5 to 4.
  const skipped = pages[0]![0];
  const answer = await woman.ask('POST', '/v2/users/incomming/relations/skip', {
    multipart: { target_user_id: String(skipped) },
  });
  assert.equal(answer.status, 201);
  assert.equal(await unread(), 4);
  assert.ok(!(await read(1)).includes(skipped));
  const { body } = await woman.ask('GET', '/v3/users/incomming/relations/skipped', { query: { page: 1 } });
  assert.deepEqual(
    body.data.profiles.map((row: { profile: { user_id: number } }) => row.profile.user_id),
    [skipped],
  );
});

test('a member who blocks is out of reach', async () => {
  await be('blocked');
  const man = await signedIn(service, 'japaneseMan');
  // The profile of a woman who blocks him still answers and carries the block as a flag; it is the
  // like that is refused.
  assert.equal((await man.ask('GET', `/v2/users/${first}/profile`)).body.incomming_block, true);
  assert.equal((await send(man, 'create', { target_user_id: first! })).body.error_code, 7);
});

test('what is locked is paid for once', async () => {
  await be('fresh');
  const man = await signedIn(service, 'japaneseMan');
  const read = async () => (await man.ask('GET', `/v2/users/${first}/profile`)).body;
  // Inside this test the name hides the `before` hook imported above. The movie and the picture
  // below are both taken from this first reading.
  const before = await read();
  const [movie] = before.profile_movies;
  assert.equal(movie.viewable, false);
  const watch = () => man.ask('GET', `/v1/profile_movies/${movie.id}`, { query: { view_type: 'profile' } });
  // Watching twice takes 3 points once, from 120 to 117, and no likes.
  await watch();
  await watch();
  assert.deepEqual(await purse(man), [117, 30]);
  assert.equal((await read()).profile_movies[0].viewable, true);
  // The range includes both ends, so 0 to 3 asks for four bytes, which make eight hex digits.
  const film = await fetch(movie.movie.was_accepted, { headers: { range: 'bytes=0-3' } });
  assert.equal(Buffer.from(await film.arrayBuffer()).toString('hex'), '1a45dfa3');

  const open = () =>
    man.ask('POST', '/v1/users/me/profile/images/open_raw_media', {
      multipart: { media_type: 'image', media_id: String(before.profile_raw_images[0].id) },
    });
  // The same picture is refused with 7 and then opened under `gold`, so the change of situation
  // makes the difference.
  assert.equal((await open()).body.error_code, 7);
  await be('gold', { keep: true });
  assert.equal((await open()).body.result, true);
  assert.equal((await read()).profile_raw_images[0].opened, true);
});

test('a woman buys a safety check for a term, and a longer one after it', async () => {
  await be('fresh');
  const woman = await signedIn(service, 'japaneseWoman');
  const check = (reason: string) =>
    woman.ask('PUT', '/v1/users/safety_check_infos', { multipart: { target_user_id: '102', reason } });
  const held = async () => (await woman.ask('GET', '/v2/users/102/profile')).body.safety_check_reason;
  // An empty reason and one that is not for sale are both refused, and she holds no check
  // afterwards.
  assert.equal((await check('')).body.result, false);
  assert.equal((await check('safety_check_quorel_plus')).body.result, false);
  assert.equal(await held(), null);
  await check('safety_check_one_month');
  await check('safety_check_one_month');
  // Asking for the same term twice leaves her with that one term and 15 points.
  assert.deepEqual([await held(), await purse(woman)], ['safety_check_one_month', [15, 30]]);
  await check('safety_check_three_months');
  await check('safety_check_one_month');
  // The last two requests take 10 points together, from 15 to 5. The shorter term, asked for last,
  // does not replace the longer one.
  assert.deepEqual([await held(), await purse(woman)], ['safety_check_three_months', [5, 30]]);
});

test('invented members like back when the situation says so', async () => {
  await be(['prompt neighbours']);
  const man = await signedIn(service, 'japaneseMan');
  await send(man, 'create', { target_user_id: first! });
  const matched = async () => (await man.ask('GET', `/v2/users/${first}/profile`)).body.room_id;
  const end = Date.now() + 5000;
  // `room_id` is `null` until her like comes back. The loop asks again each round and gives up
  // after 5 seconds.
  while ((await matched()) === null) assert.ok(Date.now() < end, 'no like came back');
});
