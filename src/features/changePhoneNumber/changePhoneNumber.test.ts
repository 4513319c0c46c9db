import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { phoneNumberSelector } from '@/features/login/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { lost, refused } from '@/testing/lostAnswer';
import { registration } from '@/testing/visitor';

import { authenticationCodeRequestAction, resetAllAction, updatePhoneNumberRequestAction } from './actions';
import { ChangePhoneNumberSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const send = 'POST /v2/users/update_registration';
const verify = 'POST /v1/users/verify_sms_code/';
const yes = { body: { result: true, message: '' } };

function start(replies: Replies) {
  const test = testStore([ChangePhoneNumberSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7, mobilePhone: 'old' } as PersonalInfo));
  const slice = () => test.store.getState().changePhoneNumber;
  return { ...test, slice, phone: () => phoneNumberSelector(test.store.getState()) };
}

it('takes the new number, as typed, once its code is accepted', async () => {
  const { store, calls, settle, slice, phone } = start({ [send]: yes, [verify]: yes });
  store.dispatch(updatePhoneNumberRequestAction('090 22-1'));
  await settle();
  expect(slice()).toMatchObject({ requesting: false, succeeded: true });
  expect(phone()).toBe('old');
  store.dispatch(authenticationCodeRequestAction('123456'));
  await settle();
  expect(slice().authenticationSucceeded).toBe(true);
  expect(phone()).toBe('090 22-1');
  expect(calls).toEqual([
    { route: send, query: { auth_token: 'T', unconfirmed_mobile_phone: '090 22-1' }, body: {} },
    { route: verify, query: {}, body: { auth_token: 'T', sms_verification_code: '123456' } },
  ]);
});

it.each([
  ['refuses', { [send]: { body: { result: false, message: 'Taken' } } }, 'Taken'],
  ['can’t be reached', {}, 'Please check your connection and try again.'],
])('says so when the service %s', async (_, replies: Replies, text) => {
  const { store, settle, slice } = start(replies);
  store.dispatch(updatePhoneNumberRequestAction('1'));
  await settle();
  expect(slice()).toMatchObject({ requesting: false, failed: true, succeeded: false, mobilePhone: null });
  expect(showAlert).toHaveBeenCalledWith(undefined, text);
});

it('keeps the old number after a wrong code', async () => {
  const { store, settle, slice, phone } = start({ [send]: yes, [verify]: { status: 422, body: {} } });
  store.dispatch(updatePhoneNumberRequestAction('1'));
  await settle();
  store.dispatch(authenticationCodeRequestAction('0'));
  await settle();
  expect(slice()).toMatchObject({ authenticationRequesting: false, authenticationFailed: true });
  expect(phone()).toBe('old');
});

it.each([
  ['was changed', 'lost', lost, { ...registration, mobile_phone: '09022-1' }, '090 22-1', undefined],
  ['was changed by an earlier try', 'a no', refused, { ...registration, mobile_phone: '090221' }, '090 22-1'],
  ['wasn’t changed', 'lost', lost, registration, 'old', /went wrong/],
  ['can’t be looked at', 'lost', lost, undefined, 'old', /can’t tell yet/],
])('finds out that the number %s when the answer to the code is %s', async (...row) => {
  const [, , answer, held, number, text] = row;
  const look = 'GET /v1/users/get_registration';
  const { store, settle, slice, phone, callsTo } = start({
    [send]: yes,
    [verify]: answer,
    [look]: held ? { body: held } : lost,
  });
  store.dispatch(updatePhoneNumberRequestAction('090 22-1'));
  await settle();
  store.dispatch(authenticationCodeRequestAction('123456'));
  await settle();
  expect(phone()).toBe(number);
  expect(slice().authenticationSucceeded).toBe(!text);
  expect(jest.mocked(showAlert).mock.calls).toEqual(text ? [[undefined, expect.stringMatching(text)]] : []);
  expect(callsTo(verify)).toHaveLength(1);
});

it('shows at the next visit the number that the service holds', async () => {
  const { store, settle, phone } = start({ 'GET /v1/users/get_registration': { body: registration } });
  store.dispatch(resetAllAction());
  await settle();
  expect(phone()).toBe(registration.mobile_phone);
});

it('moves no screen for a member who has gone back before the answer to the code', async () => {
  const { store, settle, slice, phone } = start({ [send]: yes, [verify]: yes });
  store.dispatch(updatePhoneNumberRequestAction('2'));
  await settle();
  store.dispatch(authenticationCodeRequestAction('123456'));
  store.dispatch(resetAllAction());
  await settle();
  expect(slice().authenticationSucceeded).toBe(false);
  // The service has changed it all the same.
  expect(phone()).toBe('2');
});

it.each([
  ['accepted before', yes, '2'],
  ['accepted after', yes, '2'],
  ['refused after', refused, 'old'],
])('a code that is %s the next number is sent is no news to its form', async (when, answer, number) => {
  let arrive = () => {};
  const { store, settle, slice, phone } = start({
    [send]: yes,
    [verify]: new Promise((resolve) => (arrive = () => resolve(answer))),
    'GET /v1/users/get_registration': { body: registration },
  });
  store.dispatch(updatePhoneNumberRequestAction('2'));
  await settle();
  store.dispatch(authenticationCodeRequestAction('123456'));
  if (when === 'accepted before') arrive();
  await settle();
  store.dispatch(updatePhoneNumberRequestAction('3'));
  arrive();
  await settle();
  expect(slice()).toMatchObject({ authenticationRequesting: false, authenticationSucceeded: false });
  expect(phone()).toBe(number);
  expect(showAlert).not.toHaveBeenCalled();
});
