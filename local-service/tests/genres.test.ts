/*
 * Tests genres and boosts over HTTP, with one service for the file. Each test first sets its
 * situation and then signs in, because the expected points are counted from that start.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Json } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

test('a genre counts who joins and leaves, and a locked one opens its members one by one', async () => {
  await local(service, 'situation', { situation: 'fresh' });
  const man = await signedIn(service, 'japaneseMan');
  const genres = async (): Promise<Json[]> =>
    (await man.ask('GET', '/v1/users/genres')).body.genre.map((row: Json) => row.genre);
  // This copy is taken before joining and stays the measure: joining must add exactly one man to
  // it, and leaving must bring back an equal row.
  const locked = (await genres()).find((genre) => genre.need_points > 0 && !genre.registered);
  const again = async () => (await genres()).find((genre) => genre.id === locked.id);
  await man.ask('POST', '/v1/users/genre', { multipart: { genre_id: String(locked.id) } });
  assert.deepEqual(await again(), {
    ...locked,
    registered: true,
    male_member_count: locked.male_member_count + 1,
  });
  await man.ask('DELETE', '/v1/users/genre', { query: { genre_id: locked.id } });
  assert.deepEqual(await again(), locked);

  const members = async (): Promise<Json[]> =>
    (await man.ask('GET', '/v1/users/genre', { query: { genre_id: locked.id, page: 1 } })).body.users;
  const [first] = await members();
  assert.equal(first.profile.opened, false);
  // Opening the same member twice must cost once: 120 points at the start less 3 leaves the 117
  // checked below, which also shows that joining took no points.
  for (let press = 0; press < 2; press += 1) {
    await man.ask('POST', '/v1/users/tag_open_histories', {
      multipart: { target_user_id: String(first.profile.user_id), target_genre_id: String(locked.id) },
    });
  }
  // Dropping the false values leaves a single `true`, so one member was opened and the others on
  // the page stayed closed.
  assert.deepEqual((await members()).map((row) => row.profile.opened).filter(Boolean), [true]);
  assert.equal((await man.ask('GET', '/v1/users/me/profile')).body.profile.point, 117);
});

test('a boost is paid once and runs for its time', async () => {
  await local(service, 'situation', { situation: ['fresh', 'prompt neighbours'] });
  const man = await signedIn(service, 'japaneseMan');
  const boost = (kind: string) =>
    man.ask('POST', '/v2/users/boosts', { query: { super_boost_type: kind }, json: {} });
  // The order matters: `hyper` is refused with 8 while no boost runs, `high` then takes 60 of the
  // 120 points, and `normal` gets 7 because one is already active.
  assert.equal((await boost('hyper')).body.error_code, 8);
  assert.equal((await boost('high')).body.result, true);
  assert.equal((await boost('normal')).body.error_code, 7);
  const { body } = await man.ask('GET', '/v1/users/me/profile');
  assert.deepEqual(
    [body.profile.point, body.boost_status.is_active, body.boost_status.is_super_boost],
    [60, true, true],
  );
  const end = Date.now() + 5000;
  const likes = async () =>
    (await man.ask('GET', '/v2/users/boosts/status')).body.user_impression_boosts[0].relation_count;
  // Each round asks the service again until three likes are there; after 5 seconds the assertion
  // ends the wait.
  while ((await likes()) < 3) assert.ok(Date.now() < end, 'the boost brought no likes');
});
