/*
 * Tests date offers from sending to answer, end and payment, partly over HTTP and partly by
 * reaching into the service's world. One service serves the whole file, and each test begins from
 * a fresh situation. Where pushed news matters, the listener is opened before the call that causes
 * it, so that no message is missed.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import type { Service } from '../service.ts';
import { listener, local, signedIn, testService } from './client.ts';
import type { Client } from './client.ts';

const service: Service = await testService();
beforeEach(() => local(service, 'situation', { situation: 'fresh' }));
after(() => service.stop());

const wish = { date_area_id: 1301, date_plan_id: 1, date_budget_id: 2, man_count: 1, woman_count: 2 };
/**
 * `fields` is spread after the token, so a field of the same name would win over it.
 */
const send = (member: Client, path: string, fields: object = {}) =>
  member.call('POST', path, { json: { auth_token: member.token, ...fields } });
const offer = (man: Client, fields: object = wish) => send(man, '/v2/instant_dates', fields);
const openFor = async (woman: Client) => (await woman.ask('GET', '/v1/instant_dates')).body.instant_dates;

test('an offer reaches women at once, and its answer begins a conversation', async () => {
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const room = await listener(service, '_start_instant_date');
  try {
    assert.equal((await offer(man)).body.result, true);
    const { instant_date: news } = await room.next();
    assert.deepEqual(
      [news.profile.user_id, news.date_area.name, news.prefecture_id],
      [102, '渋谷・原宿', 13],
    );
    // The pushed message and the row in her list must be equal in every field, so a client can use
    // either one.
    assert.deepEqual(await openFor(woman), [news]);

    const answer = () => send(woman, `/v1/instant_dates/${news.id}/message`, { message: '行きたいです！' });
    assert.equal((await answer()).body.result, true);
    // The same answer sent twice is taken once: the second gets `false`, and the offer has left
    // her list.
    assert.equal((await answer()).body.result, false);
    assert.deepEqual(await openFor(woman), []);
    const { body } = await man.ask('GET', '/v1/users/messages', { query: { room_id: '101+102', page: 1 } });
    // The pattern needs `type` directly before `content` in the JSON, so the order of these keys
    // counts too.
    assert.match(JSON.stringify(body), /"type":"instant_date_message","content":"行きたいです！"/);
  } finally {
    room.close();
  }
});

test('an offer is gone once it was skipped, was ended, or has run out', async () => {
  const [woman, man] = [await signedIn(service, 'indonesianWoman'), await signedIn(service, 'indonesianMan')];
  const ends = [
    (id: number) => send(woman, `/v1/instant_dates/${id}/skip`),
    (id: number) => send(man, `/v1/instant_dates/${id}/end`),
  ];
  await offer(man, { ...wish, date_area_id: 1101 });
  const [open] = await openFor(woman);
  // Both ends act on the same offer. Her skip takes it off her own list, yet the man can still end
  // it and gets `true`.
  for (const end of ends) {
    assert.equal((await end(open.id)).body.result, true);
    assert.deepEqual(await openFor(woman), []);
  }
  // With a term of 0 seconds an offer has run out by the time she asks for the list.
  service.world.instantDates.seconds = 0;
  await offer(man, { ...wish, date_area_id: 1101 });
  assert.deepEqual(await openFor(woman), []);
});

test('the first offer is free in Japan, and the next one needs a ticket; in Indonesia each costs points', async () => {
  const [japanese, indonesian] = [
    await signedIn(service, 'japaneseMan'),
    await signedIn(service, 'indonesianMan'),
  ];
  service.world.instantDates.seconds = 0;
  // The calls run one after the other. As the first offer runs out at once, it is no longer open
  // when the second is refused with 422 for want of a ticket.
  assert.deepEqual([(await offer(japanese)).status, (await offer(japanese)).status], [200, 422]);
  const page = `${service.address}/ad/purchases/confirm?product_id=instant-date.payingmember1&type=paying_member`;
  await fetch(`${page}&auth_token=${japanese.token}`, { method: 'POST' });
  assert.equal((await offer(japanese)).status, 200);
  const { body } = await japanese.ask('GET', '/v1/instant_dates/me');
  // 86,400,000 ms are one day, so the bought term must still reach more than two days ahead.
  assert.ok(Date.parse(body.payment_limit_at) > Date.now() + 2 * 86_400_000);

  assert.equal((await offer(indonesian, { ...wish, date_area_id: 1101 })).status, 200);
  assert.equal(service.world.account(202)?.points, 110);
});

test('invented men offer dates to a woman who waits for them, and invented women answer', async () => {
  await local(service, 'situation', { situation: 'prompt neighbours' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const room = await listener(service, '_start_instant_date');
  try {
    // Her setting is what brings the invented men, so the room is already being listened to when
    // it is switched on.
    await woman.call('PATCH', '/v1/instant_dates/setting', {
      json: { auth_token: woman.token, enabled: true },
    });
    const offers = [await room.next(), await room.next()].map((message) => message.instant_date);
    assert.deepEqual(
      offers.map(({ prefecture_id }) => prefecture_id),
      [13, 13],
    );
    await offer(man);
    // `setImmediate` hands control back between looks; without it the loop would keep the service
    // in this process from ever making the match.
    while (service.world.bonds.matchesOf(102).length === 0) await new Promise(setImmediate);
  } finally {
    room.close();
  }
});
