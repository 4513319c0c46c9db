/*
 * Plays voice and video calls from both ends: placing, ringing, answering, paying, hanging up and
 * being refused. Calls are placed and paid over HTTP, announcements come through rooms that
 * listener joins, and the connection itself goes through enterChannel. A listener has to be in its
 * room before the step it waits for. The members sign in once, while the situation is set anew
 * before each test.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Service } from '../service.ts';
import { roomOf } from '../world/chats.ts';
import { listener, local, signedIn, testService } from './client.ts';
import type { Client, Json } from './client.ts';
import { closeEngines, enterChannel } from './engine.ts';

let service: Service;
let woman: Client;
let man: Client;

before(async () => {
  service = await testService();
  [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
});
// Connections left from the test before are closed first, so they cannot reach into the new state.
beforeEach(async () => {
  closeEngines();
  await local(service, 'situation', { situation: 'just matched' });
});
after(() => {
  closeEngines();
  return service.stop();
});

/**
 * These calls carry the token in the JSON body, not in the query as ask does.
 */
const post = (who: Client, path: string, fields: object = {}) =>
  who.call('POST', path, { json: { auth_token: who.token, ...fields } });
const place = (who: Client, target: number, type = 'voice') =>
  post(who, '/v2/calls', { call_type: type, target_user_id: target });

/**
 * Enters with what placing or answering a call gave back: the key names the channel and the token
 * lets the member in. The user id is passed separately, so a test can pair a token with the wrong
 * member.
 */
const enter = ({ call_object, call_connection }: Json, userId: number) =>
  enterChannel(service, {
    channel: call_object.unique_key,
    token: call_connection.token,
    user_id: userId,
    sends: true,
  });

test('a call rings, is paid while both hear each other, and ends for both when one leaves', async () => {
  // A member's own room is named by a fixed beginning and the key of the member. Joined before the
  // call is placed, or the ring could be missed.
  const ring = await listener(service, 'start_call_ready-japaneseWoman');
  const { body: placed } = await place(man, 101);
  const announced = await ring.next();
  const key = placed.call_object.unique_key;
  assert.deepEqual([announced.unique_key, announced.enabled, announced.profile.user_id], [key, true, 102]);
  // She calls him while his call rings at hers. That is refused, and his call stays the one she is
  // in.
  const { body: crossed } = await place(woman, 102);
  assert.equal(crossed.result, false, 'she can answer the call that rings at hers');
  assert.equal(service.world.calls.of(101)?.key, key);

  // A new call of the man's own is not refused while his first one rings. The rest of the test
  // uses the key of this second one.
  const { body: call } = await place(man, 101, 'video');
  const channel = call.call_object.unique_key;
  const end = await listener(service, channel);
  const caller = await enter(call, 102);
  // The first one in finds nobody there, and for that reason the payment below is refused.
  assert.deepEqual(caller.answer, { others: [] });
  assert.equal((await post(man, `/v2/calls/${channel}/pay`)).body.result, false, 'nobody is there yet');
  const { body: answered } = await post(woman, `/v1/calls/${channel}/answer`);
  assert.deepEqual(
    [answered.call_connection.role, answered.call_object.opposite_user_name],
    ['subscriber', '大地'],
  );
  const callee = await enter(answered, 101);
  assert.deepEqual(callee.answer, { others: [{ user_id: 102, sends: true }] });
  // Sent with "to: 102", it reaches the caller as "from: 101", as the list of what he heard shows
  // further down.
  callee.socket.emit('signal', { to: 102, data: 'offer' });
  // Rejecting has no effect once the call is answered, so a second window cannot cut off the
  // first.
  const rejected = await post(woman, `/v2/calls/${channel}/end`);
  assert.equal(rejected.body.result, false, 'it still rings in another window of hers');

  // The first payment brings the total to 200 and says that the next will be the last straw; the
  // second is refused with code 8.
  const { body: paid } = await post(man, `/v2/calls/${channel}/pay`);
  assert.deepEqual([paid.next_to_end, paid.total_charge_coin], [true, 200]);
  assert.equal((await post(man, `/v2/calls/${channel}/pay`)).body.error_code, 8);
  assert.deepEqual(caller.heard, [
    ['joined', { user_id: 101, sends: true }],
    ['signal', { from: 101, data: 'offer' }],
  ]);

  // He leaves without calling the end path. Closing his connection is enough to end the call for
  // both.
  caller.socket.close();
  const notice = await end.next();
  assert.deepEqual([notice.type, notice.total_caller_charge_coin], ['end_of_call', 200]);
  const line = service.world.chats.in(roomOf(101, 102)).at(-1);
  // An answered call leaves its length in the chat and counts as read. One that was not taken
  // leaves null and stays unread, as the next test shows.
  assert.deepEqual([line?.type, line?.content, line?.isRead], ['video_call', '00:01', true]);
  assert.equal((await post(man, `/v2/calls/${channel}/pay`)).body.result, false);
  ring.close();
  end.close();
});

test('a call that nobody takes ends by itself, and a rejected one at once', async () => {
  // Sets the time a call may ring, so the untaken one ends before the listener gives up waiting.
  service.world.calls.patience.ringing = 1500;
  const ring = await listener(service, 'start_call_ready-japaneseWoman');
  // The first pass lets the call ring out and the second rejects it; the traces left behind must
  // be the same.
  for (const reject of [false, true]) {
    const { body: call } = await place(man, 101);
    const key = call.call_object.unique_key;
    const end = await listener(service, key);
    assert.equal((await ring.next()).enabled, true);
    if (reject) await post(woman, `/v2/calls/${key}/end`);
    const notice = await end.next();
    assert.deepEqual([notice.call_time, notice.total_caller_charge_coin], [0, 0]);
    // Each pass takes two messages from the ring, enabled and then no longer enabled. Leaving one
    // unread would shift the second pass.
    assert.equal((await ring.next()).enabled, false);
    assert.equal((await post(woman, `/v1/calls/${key}/answer`)).body.result, false);
    const line = service.world.chats.in(roomOf(101, 102)).at(-1);
    assert.deepEqual([line?.type, line?.content, line?.isRead], ['voice_call', null, false]);
    end.close();
  }
  ring.close();
});

test('refuses calls to whom they may not reach, and strangers in the channel', async () => {
  const { world } = service;
  assert.equal((await place(man, 10_001)).body.result, false, 'they have not matched');

  const { body: call } = await place(man, 101);
  // The channel is right and the token is not, so the key alone opens nothing.
  const intruder = { ...call, call_connection: { token: 'guessed' } };
  assert.ok((await enter(intruder, 101)).answer.error);
  // A valid token, but issued to 102: it does not work for 101.
  assert.ok((await enter(call, 101)).answer.error, 'the caller’s way in is his own');

  // Changed directly in the state. Switching video off stops a video call; the block that follows
  // stops a voice call too.
  world.account(101)!.videoCallAllow = false;
  assert.equal((await place(man, 101, 'video')).body.result, false);
  world.bonds.setBlock(101, 102, true);
  assert.equal((await place(man, 101)).body.result, false);
});

test('an invented member answers, and calls back when a message asks for it', async () => {
  await local(service, 'situation', { situation: ['conversations', 'prompt neighbours'] });
  const { world } = service;
  // Not every match takes voice calls, so one that does is picked.
  const [other] = world.bonds.matchesOf(102).filter((id) => world.account(id)?.voiceCallAllow);
  const { body: call } = await place(man, other!);
  const caller = await enter(call, 102);
  // The other member may be in the channel already or join later, so both places are watched until
  // one has an entry.
  while (caller.heard.length === 0 && caller.answer.others.length === 0) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  const [there] = [...caller.answer.others, ...caller.heard.map(([, about]: Json) => about)];
  assert.equal(there.user_id, other);
  assert.match(there.picture, /^http.*\.jpg/);
  // He hangs up before he writes, so the call that comes next is a new one.
  caller.socket.close();

  const ring = await listener(service, 'start_call_ready-japaneseMan');
  // The text asks whether the other could phone now, and that is what brings the call back.
  await post(man, '/v3/users/message_handler', {
    message_type: 'text',
    room_id: roomOf(102, other!),
    message: '今、電話してもらえますか？',
  });
  const announced = await ring.next();
  assert.deepEqual([announced.profile.user_id, announced.call_type], [other, 'voice']);
  const { body: answered } = await post(man, `/v1/calls/${announced.unique_key}/answer`);
  assert.equal((await enter(answered, 102)).answer.others[0].user_id, other);
  ring.close();
});
