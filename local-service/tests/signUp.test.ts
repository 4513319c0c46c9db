/*
 * Takes members through registration, verification, login and loss of login, checking the status
 * and error code at each point. Registration is a chain in which every answer carries the token
 * for the next step, ending in a login token. Codes that would go out by phone or e-mail are read
 * back from the service's local side. All tests share one service, so the last one resets the
 * situation that the one before it leaves signed out.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Service } from '../service.ts';
import { Client, local, signedIn, testService } from './client.ts';

let service: Service;
before(async () => {
  service = await testService();
});
after(() => service.stop());

/**
 * Looks up the code by the address it was sent to. If nothing was sent there, find gives undefined
 * and reading code throws, which fails the test.
 */
const lastCode = async (to: string): Promise<string> => {
  const { body } = await local(service, 'codes');
  return body.find((sent: { to: string }) => sent.to === to).code;
};

/**
 * Runs the three steps of a registration: sex, then personal data, then password and contact. The
 * contact is left to the caller, who fills in either the phone or the e-mail address and leaves
 * the other empty.
 */
async function create(client: Client, contact: Record<string, string>): Promise<string> {
  const step = (form: Record<string, string>) => client.call('POST', '/v4/users/create/', { form });
  const first = await step({ sex: 'female' });
  // The birthday is sent without leading zeros, a form the service has to accept as well as the
  // padded one used further down.
  const second = await step({
    user_create_token: first.body.user_create_token,
    birthday: '1996-4-5',
    name: 'Hana',
    prof_address_id: '13',
  });
  const third = await step({
    user_create_token: second.body.user_create_token,
    password: 'secret12',
    ...contact,
  });
  assert.equal(third.status, 200);
  return third.body.auth_token;
}

test('a new member signs up by phone, corrects the number, and is signed in', async () => {
  const client = new Client(service);
  const auth_token = await create(client, { unconfirmed_mobile_phone: '09055550001', email: '' });

  const wrong = await client.call('POST', '/v1/users/verify_sms_code/', {
    form: { auth_token, sms_verification_code: '000000' },
  });
  assert.deepEqual([wrong.status, wrong.body.result, wrong.body.error_code], [422, false, 3]);

  // Sending the code again with another number replaces the number of the registration, so the
  // code that counts is looked up under the new one.
  await client.call('POST', '/v1/users/resend_sms/', {
    form: { auth_token, unconfirmed_mobile_phone: '09055550002', email: '' },
  });
  const right = await client.call('POST', '/v1/users/verify_sms_code/', {
    form: { auth_token, sms_verification_code: await lastCode('09055550002') },
  });
  assert.equal(right.body.result, true);

  const record = await client.call('GET', '/v1/users/get_registration', { query: { auth_token } });
  // The registration now shows the corrected number, not the one given to create.
  assert.equal(record.body.mobile_phone, '09055550002');
  assert.equal(typeof record.body.unique_key, 'string');
  const profile = await client.call('GET', '/v1/users/me/profile', { query: { auth_token } });
  assert.deepEqual(
    [profile.body.profile.name, profile.body.profile.prof_address, profile.body.profile_images],
    ['Hana', '東京都', []],
  );
  // Being verified does not complete the profile: it has no pictures and stands at step 0.
  const steps = await client.call('GET', '/v1/users/initialize_profile_step', { query: { auth_token } });
  assert.deepEqual([steps.body.profile_initialized, steps.body.initialize_profile_step_for_app], [false, 0]);
});

test('in Indonesia the code goes to the e-mail address', async () => {
  // The second argument puts the client in another country, and with it the code is looked up
  // under the e-mail address.
  const client = new Client(service, 'ID');
  const auth_token = await create(client, { unconfirmed_mobile_phone: '', email: 'sari@example.com' });
  const verified = await client.call('POST', '/v1/users/verify_sms_code/', {
    form: { auth_token, sms_verification_code: await lastCode('sari@example.com') },
  });
  assert.equal(verified.body.result, true);
  const signIn = await client.call('POST', '/v2/users/login/', {
    form: { email: 'sari@example.com', password: 'secret12' },
  });
  assert.equal(signIn.status, 201);
});

test('a registration is refused to the young, to taken numbers and to used tokens', async () => {
  const client = new Client(service);
  const step = (form: Record<string, string>) => client.call('POST', '/v4/users/create/', { form });
  const { user_create_token } = (await step({ sex: 'male' })).body;
  // Somebody born on 1 January seventeen years back turns 17 this year, so the test stays below 18
  // on whatever day it runs.
  const young = await step({
    user_create_token,
    birthday: `${new Date().getFullYear() - 17}-1-1`,
    name: 'Ken',
    prof_address_id: '13',
  });
  assert.equal(young.body.message, 'You must be 18 or older to use this service.');

  // This sends the same token as the refused attempt and must succeed, so a refusal does not use a
  // token up. The success does, which is why the identical request after it gets 401.
  const adult = await step({
    user_create_token,
    birthday: '1990-01-02',
    name: 'Ken',
    prof_address_id: '13',
  });
  const used = await step({
    user_create_token,
    birthday: '1990-01-02',
    name: 'Ken',
    prof_address_id: '13',
  });
  assert.deepEqual([used.status, used.body.error_code], [401, 1]);

  // Uses the token from the adult's answer, so the step itself is valid and only the number stands
  // in the way.
  const taken = await step({
    user_create_token: adult.body.user_create_token,
    unconfirmed_mobile_phone: '09011110001',
    password: 'secret12',
  });
  assert.equal(taken.body.message, 'This phone number is already registered.');
});

test('a login counts only in its own country, in its own place, and until it is refused', async () => {
  const client = await signedIn(service, 'japaneseWoman');
  const query = { auth_token: client.token };
  const statuses = async (calls: Promise<{ status: number }>[]) =>
    (await Promise.all(calls)).map((answer) => answer.status);
  // In order: a normal request; the same token from a client in another country; no token at all;
  // a token in the query where this path does not take it; and the same token in the Auth-Token
  // header, where it does.
  assert.deepEqual(
    await statuses([
      client.ask('GET', '/v1/users/me/profile'),
      new Client(service, 'ID').call('GET', '/v1/users/me/profile', { query }),
      client.call('GET', '/v1/users/me/profile'),
      client.call('GET', '/v1/users/age_certification', { query }),
      client.call('GET', '/v1/users/age_certification', { headers: { 'Auth-Token': client.token } }),
    ]),
    [200, 401, 401, 401, 200],
  );

  // The client keeps its old token through both changes, and the error code tells them apart: 9
  // for a banned member, 1 for a login that has ended.
  await local(service, 'situation', { situation: 'banned', members: ['japaneseWoman'], keep: true });
  const banned = await client.ask('GET', '/v1/users/me/profile');
  assert.deepEqual([banned.status, banned.body.error_code], [401, 9]);

  await local(service, 'situation', { situation: 'signed out' });
  const dead = await client.ask('GET', '/v1/users/me/profile');
  assert.deepEqual([dead.status, dead.body.error_code], [401, 1]);
});

test('a member changes the password and signs in with the new one only', async () => {
  await local(service, 'situation', { situation: 'fresh' });
  const client = await signedIn(service, 'japaneseMan');
  const change = (current_password: string) =>
    client.call('POST', '/v2/users/update_registration', {
      json: { auth_token: client.token, current_password, password: 'changed99' },
    });
  // A wrong current password changes nothing, so the right one still works in the call after it.
  assert.equal((await change('wrong')).body.result, false);
  assert.equal((await change('quorel123')).body.result, true);
  const signIn = (password: string) =>
    client.call('POST', '/v2/users/login/', { form: { email: 'daichi@example.com', password } });
  // The elements are awaited one after the other: the old password is refused with 422, then the
  // new one signs in with 201.
  assert.deepEqual([(await signIn('quorel123')).status, (await signIn('changed99')).status], [422, 201]);
});
