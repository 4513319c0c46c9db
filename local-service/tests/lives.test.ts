/*
 * Tests lives from start to end, with calls over HTTP, pushed news through listeners and the media
 * channel through the engine. One service and two logins last for the whole file, while sockets
 * and situation are renewed before each test. Listeners hand out messages in order, so each `next`
 * also proves that nothing else was told in between.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Service } from '../service.ts';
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
beforeEach(async () => {
  // Sockets go first: a caster's closing socket ends her live, and that should not fall into the
  // new situation.
  closeEngines();
  await local(service, 'situation', { situation: 'fresh' });
});
after(() => {
  closeEngines();
  // Returning the promise makes the runner wait until the service has stopped.
  return service.stop();
});

const start = (who: Client) =>
  who.ask('POST', '/v2/livecasts', { query: { beg_content: 'A coffee', beg_gift_id: 1 }, json: {} });

/**
 * Takes the answer to starting a live as well as the one to watching it, since both carry the
 * live's key and a token for the channel.
 */
const enter = ({ livecast, livecast_connection }: Json, userId: number, sends: boolean) =>
  enterChannel(service, {
    channel: livecast.unique_key,
    token: livecast_connection.token,
    user_id: userId,
    sends,
  });

test('a live is told, watched, paid for and blocked, and ends for everybody with its caster', async () => {
  const [news, abroad] = [
    await listener(service, '_livecast_info'),
    await listener(service, '_livecast_info', 'ID'),
  ];
  assert.equal((await start(man)).body.result, false, 'men only watch');
  const { body: cast } = await start(woman);
  const key = cast.livecast.unique_key;
  assert.deepEqual([(await news.next()).type, cast.livecast.beg.livecast_gift_id], ['start_livecast', 1]);
  const caster = await enter(cast, 101, true);
  const room = await listener(service, key);

  const { body: list } = await man.ask('GET', '/v1/livecasts');
  assert.deepEqual(
    list.livecasts.map(({ unique_key }: Json) => unique_key),
    [key],
  );
  const { body: watched } = await man.ask('GET', `/v1/livecasts/${key}`);
  const { comment: count, badge_members } = await room.next();
  // Fetching the live is what counts him as a viewer, and the room hears the new number, 1.
  assert.deepEqual([count.comment, badge_members], [1, [1]], 'nobody has more coins than he');
  const viewer = await enter(watched, 102, false);
  // `others` names the caster alone; the one who has just joined is not in his own answer.
  assert.deepEqual(viewer.answer.others, [{ user_id: 101, sends: true }]);

  const post = (json: object) => man.ask('POST', `/v1/livecasts/${key}/comments`, { json });
  // Neither refused post reaches the room, because the next message heard there is the gift that
  // follows them.
  assert.equal((await post({ comment_type: 0, comment: 'バカ' })).body.error_code, 10);
  assert.equal((await post({ comment_type: 1, gift_id: 7 })).body.error_code, 8);
  const { body: given } = await post({ comment_type: 1, gift_id: 1 });
  // Gift 1 is the one she begged for at the start, hence `send_beg_gift`. It leaves him 290 coins.
  assert.deepEqual([given.coin, given.send_beg_gift], [290, true]);
  const told = await room.next();
  assert.deepEqual([told.comment.livecast_gift_id, told.send_beg_gift], [1, true]);

  await woman.ask('PATCH', `/v1/livecasts/${key}/begs`, { query: { beg_gift_id: 2 }, json: {} });
  // Changing just the gift keeps the words she began with.
  assert.deepEqual((await room.next()).beg.content, 'A coffee');
  const block = { target_user_id: 102, reason: 'offensive_comments' };
  // The viewer may not block. When the caster does it, the room hears of the block and then of 0
  // viewers, he can no longer fetch the live, and his comments are gone.
  assert.equal((await man.ask('POST', `/v1/livecasts/${key}/blocks`, { query: block })).body.result, false);
  await woman.ask('POST', `/v1/livecasts/${key}/blocks`, { query: block, json: {} });
  assert.equal((await room.next()).type, 'livecast_block');
  assert.equal((await room.next()).comment.comment, 0);
  assert.equal((await man.ask('GET', `/v1/livecasts/${key}`)).body.result, false);
  assert.equal((await woman.ask('GET', `/v1/livecasts/${key}/comments`)).body.livecast_comments.length, 0);

  // No call ends the live: the closed socket alone does, and both the room and the news hear it.
  caster.socket.close();
  assert.equal((await room.next()).comment.comment_type, 'end_of_delivery');
  assert.equal((await news.next()).type, 'end_of_delivery');
  assert.equal((await man.ask('GET', '/v1/livecasts')).body.livecasts.length, 0);
  const { body: other } = await start(await signedIn(service, 'indonesianWoman'));
  // The first thing heard abroad is the Indonesian live, so the Japanese one before it never got
  // there.
  assert.equal((await abroad.next()).unique_key, other.livecast.unique_key, 'nobody hears of lives abroad');
  for (const { close } of [room, news, abroad]) close();
});

test('invented women are live for who tries the client alone, and invented men watch', async () => {
  await local(service, 'situation', { situation: ['fresh', 'prompt neighbours'] });
  const { body: cast } = await start(woman);
  const room = await listener(service, cast.livecast.unique_key);
  await enter(cast, 101, true);
  let told = await room.next();
  // Other messages may come first, so they are passed over until somebody gives the gift that was
  // begged for.
  while (told.send_beg_gift !== true) told = await room.next();
  assert.equal(told.comment.comment_type, 'gift');
  room.close();

  await local(service, 'situation', { situation: 'everyday' });
  const { body: list } = await man.ask('GET', '/v1/livecasts');
  const { body: watched } = await man.ask('GET', `/v1/livecasts/${list.livecasts[0].unique_key}`);
  // An invented caster has a picture for the viewer to show, given with the answer to joining.
  assert.match((await enter(watched, 102, false)).answer.others[0].picture, /jpg/);
});
