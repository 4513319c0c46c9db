/*
 * Checks the chat between members: who may write and read, warnings, gifts, photos, paging,
 * answers of invented members, proof of age and a purchase. Most tests write through send and look
 * at the result through read, which gives the newest message first. Some change the running state
 * directly where no call would do it. Each test sets its own situation on the shared service, so
 * none relies on the one before.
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

/**
 * The further fields go along with the situation; keep: true lays it over the present state, so
 * messages already sent are still there.
 */
const be = (situation: string | string[], more: object = {}) =>
  local(service, 'situation', { situation, ...more });

/**
 * A room is named by the ids of its two members, joined by a plus sign.
 */
const room = '101+102';
/**
 * The given fields come last, so a test can replace the room, the type or force_send.
 */
const send = async (client: Client, fields: object) =>
  (
    await client.call('POST', '/v3/users/message_handler', {
      json: { auth_token: client.token, room_id: room, message_type: 'text', force_send: 0, ...fields },
    })
  ).body;
const read = async (client: Client, room_id = room, page = 1): Promise<Json> =>
  (await client.ask('GET', '/v1/users/messages', { query: { room_id, page } })).body;

test('who may write: the age check comes first, then the plan, or points for each message', async () => {
  await be(['just matched', 'without age check', 'free plan']);
  const man = await signedIn(service, 'japaneseMan');
  assert.equal((await send(man, { message: 'こんにちは' })).error_code, 7);
  // The age is confirmed straight in the state, which leaves the plan as the one thing still in
  // the way.
  service.world.account(102)!.certification.ageConfirmedAt = new Date().toISOString();
  // Without a plan the first message goes through and the second is refused, with the same code 7
  // as the missing age check.
  assert.equal((await send(man, { message: 'こんにちは' })).result, true);
  assert.equal((await send(man, { message: 'もう一通' })).error_code, 7);

  await be('pay by message', { keep: true });
  // Now points decide, and he has too few: code 8 instead of 7.
  assert.equal((await send(man, { message: 'もう一通' })).error_code, 8);
  service.world.account(102)!.points = 4;
  // Four points before and one after: a message costs three.
  assert.equal((await send(man, { message: 'もう一通' })).point, 1);
});

test('a man without a plan reads the first message of each woman only', async () => {
  await be(['just matched', 'free plan']);
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  await send(woman, { message: 'はじめまして' });
  await send(woman, { message: 'ひみつの話' });
  const seen = async () =>
    (await read(man)).response.map((message: Json) => [message.content, message.is_blur]);
  // Newest first, so the second message leads: its text is held back as null and marked as
  // blurred, while the first one can be read.
  assert.deepEqual(await seen(), [
    [null, true],
    ['はじめまして', false],
  ]);
  // The same messages are kept, and the new plan opens the one that was hidden.
  await be('gold', { keep: true });
  assert.deepEqual((await seen())[0], ['ひみつの話', false]);
});

test('words that may hurt or cost money are sent only on purpose', async () => {
  await be('just matched');
  const woman = await signedIn(service, 'japaneseWoman');
  // Two kinds of warning, 10 for hurtful words and 11 for money. Neither message is stored, which
  // is why the count at the end is 1.
  assert.equal((await send(woman, { message: 'バカ！' })).error_code, 10);
  assert.equal((await send(woman, { message: 'お金を貸してください' })).error_code, 11);
  // The same words pass once force_send says that the sender means it.
  assert.equal((await send(woman, { message: 'バカ！', force_send: 1 })).result, true);
  assert.equal((await read(woman)).total_count, 1);
});

test('a gift costs coins, and a refusal says so', async () => {
  await be('just matched');
  const man = await signedIn(service, 'japaneseMan');
  assert.equal((await send(man, { message_type: 'gift', gift_id: 5 })).coin, 200);
  const refused = await send(man, { message_type: 'gift', gift_id: 7 });
  assert.equal(refused.error_code, 8);
  assert.match(refused.message, /coin/);
  const { body } = await man.ask('GET', '/v1/others/get_gifts', { query: { gift_type: 'message' } });
  // The list gives a full address, so the picture is fetched directly and without a login.
  const picture = await fetch(body.contents[0].image);
  assert.equal(picture.headers.get('content-type'), 'image/png');
});

test('a photo can be looked at until its sender deletes it', async () => {
  await be('just matched');
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  // The picture travels inside the JSON as a data address, and the answer gives the address under
  // which it can be fetched.
  const { image_url, message_id } = await send(woman, {
    message_type: 'photo',
    image: `data:image/png;base64,${pixel}`,
  });
  assert.equal((await fetch(image_url)).status, 200);
  assert.equal((await read(man)).response[0].content, image_url);
  const remove = (client: Client) =>
    client.call('POST', '/v1/users/deleted_message_photo', {
      json: { auth_token: client.token, message_id },
    });
  // He received the photo but did not send it, so for him there is nothing to delete. Tried first,
  // while the photo is still there.
  assert.equal((await remove(man)).status, 404);
  assert.equal((await remove(woman)).body.result, true);
  assert.equal((await fetch(image_url)).status, 404);
  const [deleted] = (await read(man)).response;
  // The message itself stays in the chat with the time of deletion, and its content no longer
  // holds a link.
  assert.ok(deleted.deleted_at !== null && !deleted.content.includes('http'));
});

test('a long chat comes in pages of 100, the newest first, with every kind of message', async () => {
  await be('long chat');
  const man = await signedIn(service, 'japaneseMan');
  const pages = await Promise.all([1, 2, 3, 4].map((page) => read(man, '102+10001', page)));
  const messages: Json[] = pages.flatMap((page) => page.response);
  // 300 messages in three full pages; a page past the end is an empty list, not an error.
  assert.deepEqual(
    pages.map((page) => page.response.length),
    [100, 100, 100, 0],
  );
  const ids = messages.map((message) => message.id);
  // toSorted makes a copy, so the ids are compared with their own sorted order and not with
  // themselves.
  assert.deepEqual(
    ids,
    ids.toSorted((one, other) => other - one),
  );
  assert.equal(new Set(messages.map((message) => message.type)).size, 10);
});

test('invented members read and answer when the situation says so', async () => {
  await be(['long chat', 'prompt neighbours']);
  const man = await signedIn(service, 'japaneseMan');
  const { message_id } = await send(man, { room_id: '102+10001', message: '元気？' });
  // The answer comes in its own time, so the test asks again and again, for five seconds at most.
  const end = Date.now() + 5000;
  let answer: Json;
  do {
    [answer] = (await read(man, '102+10001')).response;
    assert.ok(Date.now() < end, 'no answer came');
  } while (answer.id === message_id);
  assert.equal(answer.sender_user_id, 10001);
  const own = (await read(man, '102+10001')).response.find((message: Json) => message.id === message_id);
  assert.equal(own.is_read, true);
});

test('a document that is sent in proves the age after its review', async () => {
  await be(['without age check']);
  // Set before the document is sent, so that its review is over within the five seconds below.
  service.world.review.after = 1;
  const woman = await signedIn(service, 'japaneseWoman');
  const path = '/v1/users/age_certification';
  // This call takes the token from a header instead of the query or the body.
  const headers = { 'auth-token': woman.token };
  const sent = await woman.call('POST', path, {
    headers,
    form: { document_image: 'data:image/jpeg;base64,/9j/', document_type: 0 },
  });
  assert.equal(sent.status, 201);
  const end = Date.now() + 5000;
  let status: string;
  do {
    status = (await woman.call('GET', path, { headers })).body.age_certified_status;
    // Watches the deadline and the state together: a state other than these two fails at once
    // instead of running out the time.
    assert.ok(Date.now() < end && ['pending', 'accepted'].includes(status));
  } while (status !== 'accepted');
  assert.notEqual((await woman.ask('GET', '/v1/users/me/profile')).body.profile.age_confirmed_at, null);
});

test('a page that sells something hands it to whom the login belongs', async () => {
  await be('free plan');
  const man = await signedIn(service, 'japaneseMan');
  // Fetched directly, because the page lies outside "/api" and answers with HTML, which the client
  // would fail to read as JSON.
  const buy = (token: string) =>
    fetch(`${service.address}/webpages/pay?preview=ios&auth_token=${token}`, { method: 'POST' });
  // A token that belongs to nobody buys nothing, and the man's plan stays as it was.
  await buy('stranger');
  const paying = async () =>
    (await man.ask('GET', '/v1/users/me/profile')).body.profile.normal_charging_member;
  assert.equal(await paying(), false);
  assert.match(await (await buy(man.token)).text(), /id="bought"/);
  assert.equal(await paying(), true);
});
