/*
 * Plays both sides of a date through the API: the offer, the acceptance, the calling off, the
 * lists and the reminders. The tests share one service, so each begins by setting a situation and
 * then signs its members in. In the pair used here the woman is member 101 and the man is 102, and
 * each names the other as the target.
 */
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

/** "Mon Dec 21 2026 13:00:00 GMT+0900" */
const inThreeDays = () => new Date(Date.now() + 3 * 86_400_000).toString().replace(/ \(.*/, '');

test('a date is offered, accepted and called off, each step by whom it belongs to', async () => {
  await local(service, 'situation', { situation: 'just matched' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  const active = async (client: Client, target_user_id: number) =>
    (await client.ask('GET', '/v3/users/appointments/active', { query: { target_user_id } })).body
      .user_appointment;
  // Looks the appointment up through the woman before each step, so both members change the same
  // one. It needs an active appointment, for it reads the id of what it finds.
  const step = async (client: Client, multipart: Record<string, string>) =>
    (await client.ask('PATCH', `/v3/users/appointments/${(await active(woman, 102)).id}`, { multipart })).body
      .result;

  // The dates are one text parted by commas. The empty pieces at both ends do not count: one date
  // is stored, as the length checked below shows.
  await man.ask('POST', '/v3/users/appointments', {
    multipart: { target_user_id: '101', target_dates: `,${inThreeDays()},` },
  });
  const offered = await active(woman, 102);
  assert.deepEqual([offered.status, offered.target_dates.length], ['offer', 1]);
  const reminders = (await woman.ask('GET', '/v3/users/appointments/remind')).body.appointment_reminds;
  assert.equal(reminders.has_offer, true);

  // An offer may hold several dates, so accepting names the one that is meant.
  const accept = { status: '1', user_appointment_detail_id: String(offered.target_dates[0].id) };
  // He made the offer, so he cannot accept it himself; the same fields from her go through.
  assert.equal(await step(man, accept), false);
  assert.equal(await step(woman, accept), true);
  const { body } = await man.ask('GET', '/v5/users/matchs', { query: { match_type: 'messaging', page: 1 } });
  assert.equal(body.matchs[0].current_appointment.status, 'offer_confirmed');
  // Status 2 goes through from the man. Status 3 is then refused to him and taken from the woman,
  // and after that neither has an active appointment.
  assert.equal(await step(man, { status: '2' }), true);
  assert.equal(await step(man, { status: '3' }), false);
  assert.equal(await step(woman, { status: '3' }), true);
  assert.equal(await active(man, 101), null);
  const told = async () => (await man.ask('GET', '/v3/users/appointments/remind')).body.appointment_reminds;
  // Reading a reminder uses it up: the first call tells of the cancelling and the second finds
  // nothing. The array is filled from left to right, so the order of the two reads counts.
  assert.deepEqual([(await told()).cancel_confirmed, await told()], [true, {}]);
});

test('an offer that was taken back can still be opened, and no step leads on from it', async () => {
  await local(service, 'situation', { situation: 'just matched' });
  const [woman, man] = [await signedIn(service, 'japaneseWoman'), await signedIn(service, 'japaneseMan')];
  await man.ask('POST', '/v3/users/appointments', {
    multipart: { target_user_id: '101', target_dates: inThreeDays() },
  });
  const { body } = await woman.ask('GET', '/v3/users/appointments/active', {
    query: { target_user_id: 102 },
  });
  // The path is kept before the man takes the offer back, so the woman can still open it by its
  // id.
  const path = `/v3/users/appointments/${body.user_appointment.id}`;
  await man.ask('PATCH', path, { multipart: { status: '5' } });
  // The value is spelled this way in the answer, so the text has to match it letter by letter.
  assert.equal((await woman.ask('GET', path)).body.user_appointment.status, 'self_canceld');
  const refused = await woman.ask('PATCH', path, { multipart: { status: '4' } });
  // The words are English because the test client asks for "en" unless told otherwise.
  assert.match(refused.body.message, /changed/);
});

test('the lists hold what is ahead and what took place, page by page; reminders tell of all there is', async () => {
  await local(service, 'situation', { situation: 'dates' });
  for (const who of ['japaneseWoman', 'indonesianMan'] as const) {
    const member = await signedIn(service, who);
    // Both pages are asked for at the same time; Promise.all gives them back in the order of the
    // page numbers.
    const [first, second] = await Promise.all(
      [1, 2].map(
        async (page) => (await member.ask('GET', '/v3/users/appointments', { query: { page } })).body,
      ),
    );
    const counts = [first, second].map((body) => [
      body.user_appointments.length,
      body.user_appointments_past.length,
    ]);
    // Page 1 holds 5 dates ahead and 20 past ones, page 2 none ahead and 5 past: 25 past dates at
    // 20 to a page.
    assert.deepEqual(counts, [
      [5, 20],
      [0, 5],
    ]);
  }
  await local(service, 'situation', { situation: 'every reminder' });
  const member = await signedIn(service, 'indonesianWoman');
  const { body } = await member.ask('GET', '/v3/users/appointments/remind');
  // A strict comparison, so a reminder too many fails as surely as a missing one.
  assert.deepEqual(body.appointment_reminds, {
    today_appointment_count: 1,
    tomorrow_appointment_count: 2,
    cancel_offer: true,
    withdrawal_offer: true,
    has_offer: true,
    offer_confirmed: true,
    offer_rejected: true,
    cancel_confirmed: true,
  });
});
