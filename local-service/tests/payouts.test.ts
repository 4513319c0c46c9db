/*
 * Checks, over HTTP against a service started for this run, that banks can be looked up and that a
 * payout request moves money out of a member's balance. One signed-in client is shared by the
 * tests, while the world is put back to its fresh state before each of them. The second test is a
 * single sequence: the account must be saved before a transfer can succeed, and the first
 * successful transfer decides what the next one can take.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Service } from '../service.ts';
import { local, signedIn, testService } from './client.ts';
import type { Client } from './client.ts';

const service: Service = await testService();
let woman: Client;
// The login is made once, before the resets to the fresh situation, and the tests go on using it
// after them.
before(async () => (woman = await signedIn(service, 'japaneseWoman')));
beforeEach(() => local(service, 'situation', { situation: 'fresh' }));
after(() => service.stop());

const account = {
  bank_code: '0712',
  branch_code: '127',
  account_type: 1,
  account_number: '0012345',
  first_name: 'ミサキ',
  last_name: 'サトウ',
};
const save = (fields: object) => woman.ask('POST', '/v1/users/bank_account', { json: fields });
const transfer = (amount: number) => woman.ask('POST', '/v1/users/transfer_requests', { json: { amount } });

test('banks and their branches are found by code, name and reading', async () => {
  const found = async (path: string, query: Record<string, string>) => {
    const { body } = await woman.ask('GET', `/v1/others/banks${path}`, { query });
    return (body.branches ?? body.banks).map(({ name }: { name: string }) => name);
  };
  assert.ok((await found('', {})).length > 10);
  assert.deepEqual(await found('', { bank_code: '0712' }), ['あさぎり銀行']);
  assert.deepEqual(await found('', { name: '三日月' }), ['三日月信用金庫']);
  assert.deepEqual(await found('/0712', { hira: 'しん' }), ['新宿支店']);
});

test('an account is kept as it was entered, and money that was asked for leaves the balance once', async () => {
  assert.equal((await woman.ask('GET', '/v1/users/bank_account')).body.bank_account, null);
  // With no account saved yet the request is turned down, so the balance is still whole when the
  // sequence below starts.
  assert.equal((await transfer(1000)).body.result, false);
  assert.equal((await save({ ...account, account_number: '123' })).body.result, false);
  assert.equal((await save(account)).body.result, true);
  const { body } = await woman.ask('GET', '/v1/users/bank_account');
  assert.deepEqual(
    [body.bank_account.bank_name, body.bank_account.account_number, body.bank_account.account_name],
    ['あさぎり銀行', '0012345', '普通'],
  );

  // The balance is 12,500, as the 2,500 left after taking 10,000 shows, so 12,501 asks for one
  // more than it holds.
  for (const amount of [999, 12_501, 1000.5]) assert.equal((await transfer(amount)).status, 422);
  assert.equal((await transfer(10_000)).body.cash, 2500);
  // Only 2,500 is left, so a second 10,000 is refused and must not show up in the pending total or
  // list below.
  assert.equal((await transfer(10_000)).body.result, false);
  const pending = await woman.ask('GET', '/v1/users/transfer_requests');
  assert.equal(pending.body.total_amount, 10_000);
  assert.equal(pending.body.user_transfer_requests.length, 1);
});
