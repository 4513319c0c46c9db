import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Client } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

test('a date is offered, accepted and called off, each step by whom it belongs to', async () => {
  await local(service, 'situation', { situation: 'just matched' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const day = new Date(Date.now() + 3 * 86_400_000).toString().replace(/ \(.*/, '');
  const active = async (client: Client, target_user_id: number) =>
    (await client.ask('GET', '/v3/users/appointments/active', { query: { target_user_id } })).body
      .user_appointment;
  const step = async (client: Client, multipart: Record<string, string>) =>
    (await client.ask('PATCH', `/v3/users/appointments/${(await active(woman, 102)).id}`, { multipart })).body
      .result;

  await man.ask('POST', '/v3/users/appointments', {
    multipart: { target_user_id: '101', target_dates: `,${day},` },
  });
  const offered = await active(woman, 102);
  assert.deepEqual([offered.status, offered.target_dates.length], ['offer', 1]);
  const reminders = (await woman.ask('GET', '/v3/users/appointments/remind')).body.appointment_reminds;
  assert.equal(reminders.has_offer, true);

  const accept = { status: '1', user_appointment_detail_id: String(offered.target_dates[0].id) };
  assert.equal(await step(man, accept), false);
  assert.equal(await step(woman, accept), true);
  const { body } = await man.ask('GET', '/v5/users/matchs', { query: { match_type: 'messaging', page: 1 } });
  assert.equal(body.matchs[0].current_appointment.status, 'offer_confirmed');
  assert.equal(await step(man, { status: '2' }), true);
  assert.equal(await step(man, { status: '3' }), false);
  assert.equal(await step(woman, { status: '3' }), true);
  assert.equal(await active(man, 101), null);
});
