import { showAlert } from '@/platform/alert/alert';
import { secrets } from '@/platform/secrets/secrets';
import { testStore, type Replies } from '@/store/testStore';
import { resetStore } from '@/workflow/resetStore';

import { loginRequested, loginSucceeded, logoutRequested, updatePhoneNumber } from './actions';
import type { PersonalInfo } from './records';
import { LoginSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { remove: jest.fn(async () => {}) } }));
jest.mock('@/platform/crashReports/crashReports', () => ({
  crashReports: { report: jest.fn(), setUser: jest.fn() },
}));

const body = {
  auth_token: 'T',
  user_id: 7,
  email: null,
  confirmed: true,
  name: 'Aoi',
  itu_code: '81',
  mobile_phone: '09011112222',
  sms_confirmed: true,
  pear: false,
  incomming_relations_count: 1,
  within_month_incomming_relation_count: 1,
  within_week_incomming_relation_count: 1,
  incomming_matches_count: 1,
  incomming_favorites_count: 1,
  outcomming_relations_count: 1,
  outcomming_matches_count: 1,
  outcomming_favorites_count: 1,
};
const route = 'POST /v2/users/login/';

const run = (replies: Replies) => testStore([LoginSaga], replies);

it.each([
  ['aoi@quorel.example', { email: 'aoi@quorel.example', password: 'pass word' }],
  ['+81 90-1111', { mobile_phone: '+81 90-1111', password: 'pass word' }],
])('signs in as %s', async (identifier, form) => {
  const { store, calls, settle } = run({ [route]: { status: 201, body } });
  store.dispatch(loginRequested(identifier, 'pass word'));
  expect(store.getState().login.requesting).toBe(true);
  await settle();
  expect(calls[0]?.body).toEqual(form);
  expect(store.getState().login).toMatchObject({ token: 'T', requesting: false, personalInfo: { id: 7 } });
});

it.each([
  ['status 200', { body }],
  ['a refusal', { status: 422, body: { result: false, message: 'No', error_code: 3 } }],
  ['a member id that is a text', { status: 201, body: { ...body, user_id: '7' } }],
  ['a member key that is null', { status: 201, body: { ...body, unique_key: null } }],
  ['half a page', { status: 201, body: '<html>' }],
])('stays signed out after %s', async (_, reply) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, settle } = run({ [route]: reply });
  store.dispatch(loginRequested('a@b', 'password'));
  await settle();
  expect(store.getState().login).toMatchObject({ requesting: false, token: undefined });
  complaints.mockRestore();
});

it('stays signed out without a connection', async () => {
  const { store, settle } = run({});
  store.dispatch(loginRequested('a@b', 'password'));
  await settle();
  expect(store.getState().login.requesting).toBe(false);
  expect(showAlert).toHaveBeenCalledWith(undefined, 'Please check your connection and try again.');
});

it('forgets the passcode of whoever was there before, ahead of the profile that opens the client', async () => {
  const { store, actionTypes, settle } = run({ [route]: { status: 201, body } });
  store.dispatch(loginRequested('a@b', 'password'));
  await settle();
  const types = actionTypes();
  expect(types.indexOf('ChangeStatusRequested')).toBeLessThan(types.indexOf('FetchMyProfileRequested'));
  expect(types).toContain('ChangeStatusRequested');
  expect(secrets.remove).toHaveBeenCalledWith('passcode');
});

it('loads nothing more once the service has ended the login', async () => {
  let answer = (_: { status: number; body: object }) => {};
  const { store, actionTypes, settle } = run({
    [route]: { status: 201, body },
    'GET /v1/profile_masters/list_master': new Promise((resolve) => (answer = resolve)),
  });
  store.dispatch(loginRequested('a@b', 'password'));
  await settle();
  store.dispatch(resetStore());
  answer({ status: 401, body: {} });
  await settle();
  expect(actionTypes().at(-1)).toBe('ResetStore');
});

const personalInfo = { id: 7, name: 'Aoi', mobilePhone: '1' } as PersonalInfo;
const tap = (button: number) => jest.mocked(showAlert).mock.lastCall?.[2]?.[button]?.onPress?.();

it('signs out only once the member has said yes, with the passcode deleted before', async () => {
  const { store, actionTypes, settle } = run({});
  store.dispatch(loginSucceeded('T', personalInfo));
  store.dispatch(logoutRequested());
  tap(0);
  await settle();
  expect(store.getState().login.token).toBe('T');
  expect(secrets.remove).not.toHaveBeenCalled();

  // The answer to a prompt that nobody waits for any more changes nothing either.
  tap(1);
  await settle();
  expect(store.getState().login.token).toBe('T');
  expect(secrets.remove).not.toHaveBeenCalled();

  store.dispatch(logoutRequested());
  tap(1);
  await settle();
  expect(store.getState().login.token).toBeUndefined();
  expect(secrets.remove).toHaveBeenCalledTimes(1);
  expect(actionTypes().slice(-2)).toEqual(['UpdateDeviceTokenRequested', 'ResetStore']);
});

it('keeps the rest of the member’s record when the phone number changes', () => {
  const { store } = run({});
  store.dispatch(loginSucceeded('T', personalInfo));
  store.dispatch(updatePhoneNumber('2'));
  expect(store.getState().login.personalInfo).toEqual({ ...personalInfo, mobilePhone: '2' });
});
