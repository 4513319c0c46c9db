/*
 * Drives the registration saga through a store whose service replies are canned, and checks both
 * the requests that go out and the state they leave behind. Each test builds its own visitor,
 * replaces the reply of single routes, walks to a step with `reaches`, dispatches with `send`, and
 * then reads the recorded calls or the store. Tokens link the steps: the answer to one create
 * request supplies the token of the next, and the third supplies the login token that the code
 * check needs. The mocked platform modules, `showAlert` among them, are shared by the tests below.
 */
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { storeDeviceTokenRequest } from '@/features/pushNotification/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData } from '@/features/welcome/countries';
import { showAlert } from '@/platform/alert/alert';
import type { Replies } from '@/store/testStore';
import {
  create,
  verify,
  resend,
  read,
  signIn,
  registration,
  offline,
  tokyo,
  visitor,
} from '@/testing/visitor';

import {
  authenticatePhone,
  fetchPrefectures,
  postBeforeCreateRequest,
  requestResendCode,
  setAuthenticationCode,
  setDOBDay,
  setDOBMonth,
  setDOBYear,
  setEmail,
  setGender,
  setLocation,
  submitFirstStep,
  submitStep1,
  submitStep3,
} from './actions';

// Jest hoists these mocks above the imports, so the sagas and this test get the same `showAlert`
// function.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { remove: jest.fn(async () => {}) } }));
jest.mock('@/platform/crashReports/crashReports', () => ({
  crashReports: { report: jest.fn(), setUser: jest.fn() },
}));
jest.mock('@/platform/push/push', () => ({
  push: { isEnabled: async () => false, requestPermission: async () => false },
}));
jest.mock('@/platform/device/device', () => ({
  device: {
    os: 'android',
    platformType: 'android',
    osVersion: 14,
    // This id comes back in the expectations as `android_id` and `device_id`.
    uniqueId: async () => 'phone',
    advertisingIds: async () => ({}),
  },
}));

it('makes a member of whoever goes through the three steps and enters the code', async () => {
  const { store, callsTo, reaches, send, actionTypes } = visitor();
  await reaches(3);
  // The first request carries no token, the second the `t1` of the first answer, the third the
  // `t2` of the second. The birthday is the three typed parts joined with dashes and not padded,
  // hence `1990-4-05`.
  expect(callsTo(create).map(({ body }) => body)).toEqual([
    { sex: 'female', android_id: 'phone' },
    { user_create_token: 't1', birthday: '1990-4-05', name: 'Aoi', prof_address_id: '13' },
    {
      user_create_token: 't2',
      unconfirmed_mobile_phone: '09011112222',
      password: 'pass word',
      itu_code: '81',
      email: '',
      tracker_token: '',
    },
  ]);
  // One dispatch runs to the end: an accepted code makes the saga put the final step itself, which
  // reads the registration and logs in.
  await send(setAuthenticationCode('123456'), authenticatePhone());
  expect(callsTo(verify)[0]?.body).toEqual({ auth_token: 'auth', sms_verification_code: '123456' });
  const { login } = store.getState();
  expect(login).toMatchObject({ token: 'auth', personalInfo: { id: 7, name: 'Aoi', uniqueKey: 'room-7' } });
  // The personal record lies in plain storage.
  expect(JSON.stringify(login.personalInfo)).not.toContain('not this one');
  // The invitation is the last thing the final step puts, so seeing it here means that nothing
  // before it broke off.
  expect(actionTypes().slice(-1)).toEqual(['ShowFriendInvitation']);
});

// Without a key the saga signs in with the typed phone and password. The answer names the same
// member, so its whole login is taken, token `fresh` included, and not just the missing key.
it('signs a new member in silently when the registration lacks the key of the live updates', async () => {
  const { unique_key: _, ...keyless } = registration;
  const { store, reaches, send } = visitor({
    [read]: { body: keyless },
    [signIn]: {
      status: 201,
      body: { ...registration, auth_token: 'fresh', pear: false, unique_key: 'room-8' },
    },
  });
  await reaches(3);
  await send(authenticatePhone());
  expect(store.getState().login).toMatchObject({ token: 'fresh', personalInfo: { uniqueKey: 'room-8' } });
});

// Three ways for the silent login to be useless: member 8 is not the registered member 7, a
// refusal is caught, and a promise that never settles loses the race against the five second
// limit. The login from the registration has to survive each.
it.each<[string, Replies[string]]>([
  [
    'opens somebody else’s account',
    { status: 201, body: { ...registration, user_id: 8, auth_token: 'other', pear: false } },
  ],
  ['is refused', { status: 422, body: { message: 'No such member' } }],
  ['gets no answer', new Promise<never>(() => {})],
])('keeps the new login when the silent one %s', async (_, answer) => {
  const { unique_key: __, ...keyless } = registration;
  const { store, reaches, run } = visitor({ [read]: { body: keyless }, [signIn]: answer });
  // Runs beside the flow, so that the silence checked at the end covers it too.
  run(ErrorInterceptorSaga);
  await reaches(3);
  jest.useFakeTimers();
  store.dispatch(authenticatePhone());
  // Six seconds pass the limit of 5000 ms. The async variant also lets pending promises go on
  // between timers, which the chain of requests before the race needs.
  await jest.advanceTimersByTimeAsync(6000);
  jest.useRealTimers();
  expect(store.getState().login).toMatchObject({ token: 'auth', personalInfo: { id: 7 } });
  expect(showAlert).not.toHaveBeenCalled();
});

// The report is sent without being waited for and its rejection is swallowed, so step 3 is reached
// with the usual three create requests.
it('goes on to the code, without a word, although the report of the version fails', async () => {
  const { reaches, callsTo, run } = visitor({ 'POST /v1/users/post_version_info/': offline });
  run(ErrorInterceptorSaga);
  await reaches(3);
  expect(callsTo(create)).toHaveLength(3);
  expect(showAlert).not.toHaveBeenCalled();
});

describe('the birthday', () => {
  const today = new Date();
  // Date carries an overflowing day into the next month, so adding a day works at the end of a
  // month as well: January 32 becomes February 1.
  const yearsAgo = (years: number, days = 0) =>
    new Date(today.getFullYear() - years, today.getMonth(), today.getDate() + days);
  // Months count from 0 in Date but from 1 in the form, which holds strings.
  const parts = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(String);

  // The last column counts create requests: 1 is the first step alone, so the birthday was turned
  // down before anything was sent; 2 means it went out. The student is 19 and old enough, and is
  // stopped by the flag alone. 2001 was no leap year, so its February 29 doesn't exist.
  it.each([
    ['18 years ago today', parts(yearsAgo(18)), false, {}, 2],
    ['18 years ago tomorrow', parts(yearsAgo(18, 1)), false, { ageValidity: false }, 1],
    ['of a student', parts(yearsAgo(19)), true, { ageValidity: false }, 1],
    ['in the 19th century', ['1899', '12', '31'], false, { isDobValid: false }, 1],
    ['that never was', ['2001', '2', '29'], false, { isDobValid: false }, 1],
  ])('%s', async (_, [year, month, day], isStudent, verdict, calls) => {
    const { callsTo, reaches, register, send } = visitor();
    await reaches(1);
    await send(setDOBYear(year!), setDOBMonth(month!), setDOBDay(day!), submitStep1(isStudent));
    // The verdict is spread last and overrides one flag at most. The other must stay true, so a
    // wrong date is not reported as a wrong age too. `requesting` has to fall even when no request
    // was made.
    expect(register()).toMatchObject({ ageValidity: true, isDobValid: true, requesting: false, ...verdict });
    expect(callsTo(create)).toHaveLength(calls);
  });
});

/**
 * After a failed check the saga asks whether the code was accepted after all. This answer says no,
 * so the failure reaches the member instead of turning into a login.
 */
const unconfirmed = { body: { ...registration, sms_confirmed: false } };

// The check is refused, but the registration, read again, counts as confirmed. The saga then goes
// on as if the check had succeeded.
it('lets a new member in, without a word, whose code was accepted by a try that got no answer', async () => {
  const { reaches, run, send, store } = visitor({
    [verify]: { status: 422, body: { result: false, message: 'Wrong code', error_code: 3 } },
  });
  run(ErrorInterceptorSaga);
  await reaches(3);
  await send(authenticatePhone());
  expect(store.getState().login).toMatchObject({ token: 'auth', personalInfo: { id: 7 } });
  expect(showAlert).not.toHaveBeenCalled();
});

// The third case has no error status: the refusal stands only in `result: false`, and comes to
// light when the reply is parsed.
it.each<[string, Replies[string] | undefined, string]>([
  ['the connection is gone', undefined, 'Please check your connection and try again.'],
  ['the service refuses', { status: 422, body: { message: 'Taken', error_code: 3 } }, 'Taken'],
  ['the service refuses politely', { body: { result: false, message: 'Taken' } }, 'Taken'],
])('tells what happened when %s, and stays where it was', async (_, reply, failureMessage) => {
  // Mutes the console while the failure runs; `mockRestore` gives the real one back to the tests
  // that follow.
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { reaches, register, send } = visitor({ [verify]: reply as Replies[string], [read]: unconfirmed });
  await reaches(3);
  await send(authenticatePhone());
  expect(register()).toMatchObject({ activeStep: 3, requesting: false, failureMessage });
  complaints.mockRestore();
});

it('lets the member try again when the service doesn’t answer for half a minute', async () => {
  const { reaches, register, store } = visitor({
    [verify]: new Promise<never>(() => {}),
    [read]: unconfirmed,
  });
  await reaches(3);
  jest.useFakeTimers();
  store.dispatch(authenticatePhone());
  // Checked on both sides of the limit: still waiting at 29 seconds, given up at 30.
  await jest.advanceTimersByTimeAsync(29_000);
  expect(register().requesting).toBe(true);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(register()).toMatchObject({ requesting: false, failed: true });
  jest.useRealTimers();
});

it('sends a step once, however often its button is pressed', async () => {
  const { callsTo, reaches, register, send } = visitor();
  await reaches(2);
  // The second press arrives while the first is under way and is dropped. Two requests led to step
  // 2, so one more makes three; a fourth would carry a token already used up.
  await send(submitStep3(), submitStep3());
  expect(callsTo(create)).toHaveLength(3);
  expect(register().activeStep).toBe(3);
});

it.each([
  ['JP', { unconfirmed_mobile_phone: '09011112222', email: '' }],
  ['ID', { unconfirmed_mobile_phone: '', email: 'aoi@example.com' }],
] as const)('tells the service in %s only what it knows its members by', async (country, contact) => {
  const { callsTo, reaches, send } = visitor();
  await reaches(2);
  // Both were typed, in one country and then in the other.
  await send(setEmail('aoi@example.com'), saveCountryRequested(countryData()[country]), setLocation(tokyo));
  // A change of country starts the registration over, so the first two steps are sent again before
  // step 3. For JP the country stays the same and the step reached still holds.
  if (country === 'ID') {
    await send(submitFirstStep('female'));
    await send(submitStep1(false));
  }
  await send(submitStep3());
  await send(requestResendCode('sms'));
  // The last create request is the one of step 3; in the ID case, requests of the abandoned
  // registration come before it.
  expect(callsTo(create).at(-1)?.body).toMatchObject(contact);
  expect(callsTo(resend)[0]?.body).toMatchObject(contact);
});

it('a new code ends the check of the old one, and only a sent one leads back', async () => {
  const isBack = jest.fn();
  // The route reads this variable at each call, so assigning to it later changes the next answer.
  let reply: Awaited<Replies[string]> = { status: 422, body: { message: 'No such number' } };
  const { callsTo, reaches, register, send, store } = visitor({ [resend]: () => reply as never });
  await reaches(3);
  // Both go out together: the resend cancels the running check, so no login follows even though
  // the code would have been accepted.
  await send(authenticatePhone(), requestResendCode('sms', isBack));
  expect(callsTo(resend)[0]?.body).toEqual({
    auth_token: 'auth',
    unconfirmed_mobile_phone: '09011112222',
    email: '',
  });
  expect(isBack).not.toHaveBeenCalled();
  expect(store.getState().login.token).toBeUndefined();
  expect(register()).toMatchObject({ requesting: false, failureMessage: 'No such number' });

  reply = { body: { result: true, message: '' } };
  await send(requestResendCode('sms', isBack));
  // The callback runs only after a reply that parses as a success, so the refused try before has
  // not counted.
  expect(isBack).toHaveBeenCalledTimes(1);
});

it('fetches the places again after a failure', async () => {
  const route = 'GET /v1/profile_masters/prefecture/';
  const place = { id: 13, name: '東京都', enabled: true, sort_order: 13, non_selected: false };
  // Starts as a failure and is swapped for a good reply further down. The first fetch must leave
  // an empty list and a watcher that still listens.
  let reply: { status?: number; body: unknown } = offline;
  const { register, send } = visitor({ [route]: () => reply });
  await send(fetchPrefectures());
  expect(register().prefectures).toEqual([]);
  reply = { body: { result: true, message: '', contents: [place] } };
  await send(fetchPrefectures());
  expect(register().prefectures).toEqual([tokyo]);
});

it.each([
  ['a man who looked at members before is no visitor any more', 'male', 1],
  ['for a woman there is no visit to end', 'female', 0],
] as const)('%s, and the newest push token holds', async (_, gender, ended) => {
  // Filled in as soon as the promise is built, since its executor runs at once. The test can thus
  // hold the visit's answer back until step 3.
  let answer!: (reply: { body: unknown }) => void;
  const content = { device_id: 'phone', platform_type: 'android', device_token: 'old', later: false };
  const { callsTo, reaches, send, store } = visitor({
    'POST /v1/before_create': new Promise<{ body: unknown }>((resolve) => (answer = resolve)),
    'POST /v1/before_create/delete': { body: { result: true } },
  });
  await send(postBeforeCreateRequest('phone', 'android', 'old', false));
  await reaches(3);
  answer({ body: { result: true, message: null, content } });
  // The walk registers a woman, so the gender is set afterwards. The new push token must be stored
  // before the code is checked, because the final step prefers it to the visit's `old` one.
  await send(setGender(gender), storeDeviceTokenRequest('new'), authenticatePhone());
  expect(store.getState().login.token).toBe('auth');
  // `Array(0)` gives an empty list, so for a woman this demands that no delete request was sent.
  expect(callsTo('POST /v1/before_create/delete').map(({ query }) => query)).toEqual(
    Array(ended).fill({ device_id: 'phone', platform_type: 'android' }),
  );
  expect(callsTo('POST /v1/users/update_device_token').map(({ body }) => body)).toEqual([
    { device_token_android: 'new' },
  ]);
});
