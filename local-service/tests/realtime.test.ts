/*
 * Checks that what one member does reaches another through open channels while the ordinary
 * requests are being answered. One listener follows the woman's own counters and the other the
 * chat between the two members. The steps build on each other: a visit, a like, a like in return,
 * and only then a message that is accepted.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { listener, signedIn, testService } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

test('visits, likes and messages of one member reach the other at once', async () => {
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  // Both listeners are open before the man does anything, so no event can go out before somebody
  // is waiting for it.
  const own = await listener(service, 'local+ready-japaneseWoman');
  const chat = await listener(service, 'ready-japaneseMan+ready-japaneseWoman');
  try {
    await man.ask('GET', '/v2/users/101/profile');
    assert.equal((await own.next()).new_visitor, 1);

    const like = (client: typeof man, target: string) =>
      client.ask('POST', '/v2/users/outcomming/relations/create', { multipart: { target_user_id: target } });
    assert.equal((await like(man, '101')).body.room_id, undefined);
    assert.equal((await own.next()).new_relation, 1);

    const send = () =>
      man.call('POST', '/v3/users/message_handler', {
        json: { auth_token: man.token, message_type: 'text', room_id: '101+102', message: 'こんにちは' },
      });
    // One like is not enough to write. The room id is absent from the first like's answer and
    // appears once the woman likes him back.
    assert.equal((await send()).body.result, false);
    assert.equal((await like(woman, '102')).body.room_id, '101+102');
    assert.equal((await send()).body.result, true);
    // A single accepted message causes two events, a counter on her own channel and the text on
    // the chat channel.
    const [counted, message] = await Promise.all([own.next(), chat.next()]);
    assert.equal(counted.new_message, 1);
    assert.deepEqual([message.content, message.fromID, message.message_type], ['こんにちは', 102, 'text']);

    await woman.ask('GET', '/v1/users/messages', { query: { room_id: '101+102', page: 1 } });
    assert.equal((await woman.ask('GET', '/v1/users/unread_message_count')).body.unread_message_count, 0);
  } finally {
    // Closed in finally so that a failed assertion does not leave the channels open.
    own.close();
    chat.close();
  }
});
