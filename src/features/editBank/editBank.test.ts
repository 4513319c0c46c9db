import { camel } from '@/api/record';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  fetchBankAccountRequested,
  fetchBankBranchesRequested,
  fetchBanksRequested,
  selectBankSetting,
  updateBankAccountRequested,
} from './actions';
import { EditBankSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

function start(replies: Replies) {
  const service = testStore([EditBankSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return { ...service, state: () => service.store.getState().editBank };
}

const yes = { result: true, message: '' };
const bank = { code: '0712', name: 'あさぎり銀行', hira: 'あさぎりぎんこう' };
const account = {
  bank_code: '0712',
  bank_name: 'あさぎり銀行',
  branch_code: '127',
  branch_name: '新宿支店',
  account_type: 1,
  account_name: '普通',
  account_number: '0012345',
  first_name: 'ミサキ',
  last_name: 'サトウ',
};
const accountRoute = '/v1/users/bank_account';

it('searches with the code as it was typed, and leaves out what can’t be read', async () => {
  const told = jest.spyOn(console, 'error').mockReturnValue();
  const { store, settle, state, calls } = start({
    'GET /v1/others/banks': { body: { ...yes, banks: [bank, { code: 712 }] } },
    'GET /v1/others/banks/0712': { body: { ...yes, bank, branches: [bank] } },
  });
  store.dispatch(fetchBanksRequested({ code: '0712' }));
  store.dispatch(fetchBankBranchesRequested('0712'));
  await settle();
  expect(calls.map(({ query }) => query)).toEqual([
    { auth_token: 'T', bank_code: '0712' },
    { auth_token: 'T' },
  ]);
  expect([state().banks, state().bankBranches]).toEqual([[bank], [bank]]);
  expect(told).toHaveBeenCalledTimes(1);
});

it.each([
  ['an account', { ...yes, bank_account: account }, expect.objectContaining({ accountNumber: '0012345' })],
  ['none', { ...yes, bank_account: null }, null],
  ['none, without a word', yes, null],
  ['nobody knows', { ...yes, bank_account: { ...account, account_type: '1' } }, undefined],
])('knows of %s', async (_, body, expected) => {
  jest.spyOn(console, 'error').mockReturnValue();
  const { store, settle, state } = start({ [`GET ${accountRoute}`]: { body } });
  store.dispatch(fetchBankAccountRequested());
  await settle();
  expect(state().account).toEqual(expected);
  expect(state().requests.account).toBe(expected === undefined ? 'failed' : undefined);
  expect(showAlert).not.toHaveBeenCalled();
});

const lost = { status: 502, body: '' };

it('names the account that was just saved, though it can’t be read again', async () => {
  const { store, settle, state } = start({
    [`POST ${accountRoute}`]: { body: yes },
    [`GET ${accountRoute}`]: lost,
  });
  store.dispatch(
    selectBankSetting({ bankName: 'あさぎり銀行', branchName: '新宿支店', accountName: '普通' }),
  );
  store.dispatch(updateBankAccountRequested('0712', '127', 1, '0012345', 'ミサキ', 'サトウ'));
  await settle();
  expect(state().account).toEqual(camel(account));
});

it('names no account after a change of which nobody can tell, until the service does', async () => {
  let answer: { status?: number; body: unknown } = {
    body: { ...yes, bank_account: { ...account, account_number: '7' } },
  };
  const { store, settle, state } = start({
    [`POST ${accountRoute}`]: lost,
    [`GET ${accountRoute}`]: () => answer,
  });
  store.dispatch(fetchBankAccountRequested());
  await settle();
  answer = lost;
  store.dispatch(updateBankAccountRequested('0712', '127', 1, '0012345', 'ミサキ', 'サトウ'));
  await settle();
  expect(state()).toMatchObject({ account: undefined, requests: { account: 'failed' } });
  answer = { body: { ...yes, bank_account: account } };
  store.dispatch(fetchBankAccountRequested());
  await settle();
  expect(state().account).toEqual(camel(account));
});

it('never goes by an answer from before such a change', async () => {
  let arrive = (_: { body: object }) => {};
  const former = new Promise<{ body: object }>((resolve) => (arrive = resolve));
  const answers = [{ body: { ...yes, bank_account: account } }, lost, former];
  const { store, settle, state } = start({
    [`POST ${accountRoute}`]: lost,
    [`GET ${accountRoute}`]: () => answers.pop()!,
  });
  store.dispatch(fetchBankAccountRequested());
  store.dispatch(updateBankAccountRequested('0712', '127', 1, '0012345', 'ミサキ', 'サトウ'));
  await settle();
  arrive({ body: { ...yes, bank_account: { ...account, account_number: '7' } } });
  await settle();
  expect(state().account).toEqual(camel(account));
});

it.each([
  ['is saved', { body: yes }, account, true, undefined],
  ['is found saved after a lost answer', lost, account, true, undefined],
  ['isn’t saved', lost, null, false, 'Something went wrong'],
  ['is refused', { status: 422, body: { result: false, message: 'No', error_code: 3 } }, null, false, 'No'],
])('an account %s', async (_, reply, held, isDone, words) => {
  const complete = jest.fn();
  const { store, settle, state } = start({
    [`POST ${accountRoute}`]: reply,
    [`GET ${accountRoute}`]: { body: { ...yes, bank_account: held } },
  });
  store.dispatch(updateBankAccountRequested('0712', '127', 1, '0012345', 'ミサキ', 'サトウ', complete));
  expect(state().requests.update).toBe('underWay');
  await settle();
  expect(complete).toHaveBeenCalledTimes(isDone ? 1 : 0);
  expect(state().requests.update).toBe(isDone ? undefined : 'failed');
  if (words) expect(jest.mocked(showAlert).mock.lastCall?.[1]).toContain(words);
  else expect(showAlert).not.toHaveBeenCalled();
});
