/*
 * Covers how members are kept apart, reported and notified. Requests go through signed-in clients,
 * and each test first sets the situation it depends on, since all of them share one service.
 * Effects are mostly checked through what members can see afterwards, while reports are read
 * directly from the service's world.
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

const be = (situation: string | string[]) => local(service, 'situation', { situation });
/**
 * The token travels inside the JSON body here, next to the fields of the request.
 */
const post = (client: Client, path: string, json: object) =>
  client.call('POST', path, { json: { auth_token: client.token, ...json } });

test('a block and a blocked phone number part two members, both ways and until taken back', async () => {
  await be('fresh');
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const meets = async (client: Client, name: string) =>
    (await client.ask('GET', '/v4/users/opp/profiles', { query: { freeword_cont: name } })).body.profiles
      .length;
  // Each member searches for a phrase that finds the other one, so [1, 1] means both can see each
  // other and [0, 0] that neither can.
  const both = async () => [await meets(woman, '小さな山小屋'), await meets(man, '海の見える町で暮らす')];
  const set = (path: string, multipart: Record<string, string>) => woman.ask('POST', path, { multipart });
  assert.deepEqual(await both(), [1, 1]);
  await set('/v1/users/outcomming/blocks', { target_user_id: '102', block_category_id: '1' });
  assert.deepEqual(await both(), [0, 0]);
  const { body } = await woman.ask('GET', '/v1/users/outcomming/blocks', {
    query: { page: 1, user_leave: 0 },
  });
  assert.equal(body.profiles[0].profile.user_id, 102);
  await set('/v1/users/outcomming/blocks/delete', { target_user_id: '102' });
  // Numbers are imported as one comma-separated string, with or without hyphens. The second
  // belongs to the man: deleting it alone brings both members back, although the first stays on
  // the list.
  await set('/v1/users/blocked_phones/import_phone_numbers', { phone_numbers: '080-1234-5678,09011110002' });
  assert.deepEqual(await both(), [0, 0]);
  await set('/v1/users/blocked_phones/delete', { phone_number: '09011110002' });
  assert.deepEqual(await both(), [1, 1]);
});

test('a report names the last step of its category', async () => {
  await be('fresh');
  const woman = await signedIn(service, 'japaneseWoman');
  const report = (category: number) =>
    woman.call('POST', '/v3/users/violations/', {
      multipart: {
        auth_token: woman.token,
        target_user_id: '102',
        violation_category_group_id: String(category),
        reason: '…',
        'images[]': 'data:image/jpeg;base64, /9j/',
      },
    });
  // Category 22 still has steps below it and is refused, while 221 is accepted as a last step.
  assert.equal((await report(22)).status, 422);
  assert.equal((await report(221)).status, 201);
  // The list holds exactly one entry, so the refused report left nothing behind. Its single photo
  // is counted even though the data URL has a space after the comma.
  assert.deepEqual(
    service.world.reports.map(({ category, photos }) => [category, photos]),
    [[221, 1]],
  );
});

test('an urgent notice is shown once, and a notice is read by whoever opens it', async () => {
  await be(['many notices', 'urgent notice']);
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const urgent = async (client: Client) =>
    (await client.ask('GET', '/v1/users/emergency_notifications')).body.notifications;
  // The id and type taken here are used twice, first to skip the urgent notice and later to open
  // the same notice by its contents.
  const [{ notification_id, notification_type }] = await urgent(woman);
  await post(woman, '/v1/users/emergency_notifications/mark_skip', {
    last_id_common_notice: notification_id,
  });
  // Skipping counts for the woman only: she has no urgent notice left and the man still has one.
  assert.deepEqual([(await urgent(woman)).length, (await urgent(man)).length], [0, 1]);

  const list = async (page: number): Promise<Json> =>
    (await woman.ask('GET', '/v1/users/notifications', { query: { page } })).body;
  assert.deepEqual([(await list(1)).unread_count, (await list(3)).notifications.length], [4, 6]);
  await post(woman, '/v1/users/notifications/contents', { notification_id, notification_type });
  // Opening the notice takes the count from 4 to 3, so skipping it earlier had not marked it as
  // read.
  assert.equal((await list(1)).unread_count, 3);
  assert.equal((await post(woman, '/v1/users/notifications/read_all', {})).status, 201);
  assert.equal((await list(1)).unread_count, 0);
});
