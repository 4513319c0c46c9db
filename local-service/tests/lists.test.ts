/*
 * Tests the lists a member reads: favorites in folders, visitors by day and the daily deck. Each
 * test sets its situation, signs in and then works over HTTP through small readers of its own.
 * These ask the service again at each call, so the same reader shows the state before and after a
 * step.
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

const be = (situation: string | string[]) => local(service, 'situation', { situation });

test('favorites lie in folders, and a deleted folder loses nobody', async () => {
  await be('favorites');
  const man = await signedIn(service, 'japaneseMan');
  const folders = async () => (await man.ask('GET', '/v1/users/favorite_folders')).body.contents;
  const kept = async (query: Record<string, string | number>) => {
    const { body } = await man.ask('GET', '/v3/users/outcomming/favorites/', { query });
    return body.profiles.map((row: Json) => row.profile.user_id);
  };
  const [first, second] = await folders();
  // Without a folder the page reaches across folders and is full with 20; the second folder holds
  // just 5. The name `before` hides the imported hook inside this test.
  const [before, small] = [await kept({ page: 1 }), await kept({ page: 1, folder_id: second.id })];
  assert.deepEqual([before.length, small.length], [20, 5]);
  // Turning the order round equals reversing the list only because the 5 fit on one page.
  assert.deepEqual(await kept({ page: 1, folder_id: second.id, order: 'ASC' }), small.toReversed());

  const post = (path: string, multipart: Record<string, string>) => man.ask('POST', path, { multipart });
  await post('/v1/users/outcomming/favorites/update_folder', {
    target_user_id: String(before[1]),
    target_folder_id: String(second.id),
  });
  // The moved favorite was not in this folder yet, so 5 become 6.
  assert.equal((await kept({ page: 1, folder_id: second.id })).length, 6);
  await post('/v1/users/favorite_folders/delete', { target_folder_id: String(second.id) });
  // The first folder now shows the same 20 in the same order as the unfiltered page at the start,
  // so deleting the second one passed its favorites on.
  assert.deepEqual(await kept({ page: 1, folder_id: first.id }), before);
  const last = await post('/v1/users/favorite_folders/delete', { target_folder_id: String(first.id) });
  // The last folder cannot be deleted, so favorites have a place to lie in.
  assert.equal(last.body.result, false);
});

test('visitors come by day, 20 a page, and are known once the list was seen', async () => {
  await be('visitors');
  const woman = await signedIn(service, 'indonesianWoman');
  const unread = async () => (await woman.ask('GET', '/v1/users/visitors/unread_count')).body.unread_count;
  // This has to be read before the pages, because fetching the list brings the count from 45 down
  // to 0.
  assert.equal(await unread(), 45);
  const pages = [];
  for (const page of [1, 2, 3]) {
    pages.push((await woman.ask('GET', '/v3/users/visitors', { query: { page } })).body.visitors);
  }
  // A page counts visitors and not days: the profiles of its days are added up to 20, 20 and 5.
  const sizes = pages.map((days) => days.reduce((sum: number, day: Json) => sum + day.profiles.length, 0));
  assert.deepEqual(sizes, [20, 20, 5]);
  const days = pages.flat().map((day: Json) => day.visit_date);
  // Newest first, across page borders too. Equal dates pass, so a day may go on from one page to
  // the next.
  assert.deepEqual(days, days.toSorted().toReversed());
  assert.equal(await unread(), 0);
});

test('whoever leaves no footprints is not among the visitors', async () => {
  await be('fresh');
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  // The setting must be in place before he opens her profile, as that visit is what would leave
  // the footprint.
  await man.call('POST', '/v1/users/update_visitor_log', { json: { auth_token: man.token, visitor_log: 0 } });
  await man.ask('GET', '/v2/users/101/profile');
  assert.deepEqual((await woman.ask('GET', '/v3/users/visitors', { query: { page: 1 } })).body.visitors, []);
});

test('a like for a card of the next phase counts for none of this one', async () => {
  await be('fresh');
  const man = await signedIn(service, 'japaneseMan');
  const deck = async () =>
    (await man.ask('POST', '/v2/users/daily_pickup/daily_pickup_users', { json: {} })).body;
  await man.ask('POST', '/v1/users/outcomming/relations/create_at_registration', {
    query: { relation_type: 'daily_pickup' },
    multipart: { target_user_ids: String((await deck()).profiles.at(-1).profile.user_id) },
  });
  const { liked_count, finished_current_phase } = await deck();
  assert.deepEqual([liked_count, finished_current_phase], [0, false]);
  const button = (await man.ask('GET', '/v1/users/daily_pickup/show_button_status')).body;
  assert.equal(button.daily_pickup_show_button_type, 'green');
});

test('the deck of the day ends, opens its next phase for points, and ends for good', async () => {
  await be('fresh');
  const man = await signedIn(service, 'japaneseMan');
  const deck = async (query: Record<string, number> = {}) =>
    (await man.ask('POST', '/v2/users/daily_pickup/daily_pickup_users', { query, json: {} })).body;
  const button = async () =>
    (await man.ask('GET', '/v1/users/daily_pickup/show_button_status')).body.daily_pickup_show_button_type;
  const rate = async () => {
    // Cards of the next phase lie in the same deck and are left out here, so exactly the open
    // phase gets rated.
    const open = (await deck()).profiles.filter((card: Json) => !card.profile.next_phase_dummy_user);
    // One card is liked and the others are skipped one by one: with 10 open cards that gives the
    // counts 1 and 9 checked below.
    const [liked, ...others] = open.map((card: Json) => card.profile.user_id);
    await man.ask('POST', '/v1/users/outcomming/relations/create_at_registration', {
      query: { relation_type: 'daily_pickup' },
      multipart: { target_user_ids: String(liked) },
    });
    for (const target_user_id of others) {
      await man.ask('POST', '/v1/users/daily_pickup/skip', { query: { target_user_id }, json: {} });
    }
  };
  assert.deepEqual([(await deck()).pickup_user_max, await button()], [10, 'green']);
  await rate();
  const ended = await deck();
  assert.deepEqual(
    [ended.finished_current_phase, ended.show_open_next_phase_alert, ended.liked_count, ended.skipped_count],
    [true, true, 1, 9],
  );
  // What remains after rating are cards of the next phase, still marked as such until it is
  // opened.
  assert.ok(ended.profiles.every((card: Json) => card.profile.next_phase_dummy_user));
  assert.equal(await button(), 'orange');

  // Opening the phase costs 10 points, 120 to 110, and raises the maximum from 10 to 20 while the
  // deck brings the 10 new cards.
  const next = await deck({ with_open_next_phase: 1 });
  assert.deepEqual([next.pickup_user_max, next.profiles.length], [20, 10]);
  assert.equal((await man.ask('GET', '/v1/users/me/profile')).body.profile.point, 110);
  // `rate` asks for the deck without the opening query, so it rates the second phase and pays for
  // nothing more.
  await rate();
  assert.deepEqual([(await deck()).show_open_next_phase_alert, await button()], [false, 'hide']);
});
