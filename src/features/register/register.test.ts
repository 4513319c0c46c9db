import { countryData } from '@/features/welcome/countries';
import { saveCountryRequested } from '@/features/welcome/actions';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { storeDeviceTokenRequest } from '@/features/pushNotification/actions';
import { pushNotificationSaga } from '@/features/pushNotification/saga';
import { showAlert } from '@/platform/alert/alert';
import { otherWindows } from '@/platform/otherWindows/otherWindows';
import { createPersistor } from '@/store/persistence';
import { plans } from '@/store/snapshots';
import { testStore, type Replies } from '@/store/testStore';

import {
  authenticatePhone,
  fetchPrefectures,
  postBeforeCreateRequest,
  requestResendCode,
  setAuthenticationCode,
  setDOBDay,
  setDOBMonth,
  setDOBYear,
  setGender,
  setLocation,
  setNickname,
  setPassword,
  setPhone,
  submitFirstStep,
  submitStep1,
  submitStep3,
} from './actions';
import { RegisterSaga } from './saga';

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
    uniqueId: async () => 'phone',
    advertisingIds: async () => ({}),
  },
}));

const create = 'POST /v4/users/create/';
const verify = 'POST /v1/users/verify_sms_code/';
const resend = 'POST /v1/users/resend_sms/';
const read = 'GET /v1/users/get_registration';
const signIn = 'POST /v2/users/login/';

const created = { result: true, message: null, email: null, name: null, itu_code: '81' };
const registration = {
  ...created,
  user_id: 7,
  name: 'Aoi',
  mobile_phone: '09011112222',
  auth_token: 'not this one',
  confirmed: true,
  sms_confirmed: true,
  incomming_relations_count: 0,
  within_month_incomming_relation_count: 0,
  within_week_incomming_relation_count: 0,
  incomming_matches_count: 0,
  incomming_favorites_count: 0,
  outcomming_relations_count: 0,
  outcomming_matches_count: 0,
  outcomming_favorites_count: 0,
  unique_key: 'room-7',
};
const offline = { status: 503, body: {} };

/** A service that gives the tokens t1, t2 and, for the account, "auth". */
const service: Replies = {
  [create]: ({ body }) => {
    const { user_create_token: token } = body as Record<string, string>;
    if (!token) return { body: { ...created, user_create_token: 't1' } };
    if (token === 't1') return { body: { ...created, user_create_token: 't2' } };
    return { body: { ...created, auth_token: 'auth', user_id: 7 } };
  },
  [verify]: { body: { result: true, message: '' } },
  [resend]: { body: { result: true, message: '' } },
  [read]: { body: registration },
  'POST /v1/users/post_version_info/': { body: {} },
};

const tokyo = { id: 13, name: '東京都', enabled: true, sortOrder: 13, nonSelected: false };

function visitor(replies: Replies = {}) {
  const run = testStore([RegisterSaga, pushNotificationSaga], { ...service, ...replies });
  const register = () => run.store.getState().register;
  const send = async (...actions: Parameters<typeof run.store.dispatch>[0][]) => {
    actions.forEach((action) => run.store.dispatch(action));
    await run.settle();
  };
  return {
    ...run,
    register,
    send,
    /** Types everything, and goes on until `step` shows. */
    async reaches(step: 1 | 2 | 3) {
      await send(
        saveCountryRequested(countryData().JP),
        setGender('female'),
        setDOBYear('1990'),
        setDOBMonth('4'),
        setDOBDay('05'),
        setNickname('Aoi'),
        setLocation(tokyo),
        setPhone('09011112222'),
        setPassword('pass word'),
        submitFirstStep('female'),
      );
      if (step > 1) await send(submitStep1(false));
      if (step > 2) await send(submitStep3());
      expect(register().activeStep).toBe(step);
    },
  };
}

it('makes a member of whoever goes through the three steps and enters the code', async () => {
  const { store, callsTo, reaches, send, actionTypes } = visitor();
  await reaches(3);
  expect(callsTo(create).map(({ body }) => body)).toEqual([
    { sex: 'female', android_id: 'phone', adid: '', adjust_id: '' },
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
  await send(setAuthenticationCode('123456'), authenticatePhone());
  expect(callsTo(verify)[0]?.body).toEqual({ auth_token: 'auth', sms_verification_code: '123456' });
  const { login } = store.getState();
  expect(login).toMatchObject({ token: 'auth', personalInfo: { id: 7, name: 'Aoi', uniqueKey: 'room-7' } });
  // The personal record lies in plain storage.
  expect(JSON.stringify(login.personalInfo)).not.toContain('not this one');
  expect(actionTypes().slice(-1)).toEqual(['ShowFriendInvitation']);
});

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
  run(ErrorInterceptorSaga);
  await reaches(3);
  jest.useFakeTimers();
  store.dispatch(authenticatePhone());
  await jest.advanceTimersByTimeAsync(6000);
  jest.useRealTimers();
  expect(store.getState().login).toMatchObject({ token: 'auth', personalInfo: { id: 7 } });
  expect(showAlert).not.toHaveBeenCalled();
});

it('goes on to the code, without a word, although the report of the version fails', async () => {
  const { reaches, callsTo, run } = visitor({ 'POST /v1/users/post_version_info/': offline });
  run(ErrorInterceptorSaga);
  await reaches(3);
  expect(callsTo(create)).toHaveLength(3);
  expect(showAlert).not.toHaveBeenCalled();
});

describe('the birthday', () => {
  const today = new Date();
  const yearsAgo = (years: number, days = 0) =>
    new Date(today.getFullYear() - years, today.getMonth(), today.getDate() + days);
  const parts = (date: Date) => [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(String);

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
    expect(register()).toMatchObject({ ageValidity: true, isDobValid: true, requesting: false, ...verdict });
    expect(callsTo(create)).toHaveLength(calls);
  });
});

const typed = { nickname: 'Aoi', dobYear: '1990', phone: '09011112222', location: tokyo };

/** The answers of the account's calls, but for those that carry `token`. */
const except = (token: string, answer: Replies[string]): Replies => ({
  [create]: (call) => {
    const isMeant = (call.body as Record<string, string>).user_create_token === token;
    const chosen = isMeant ? answer : service[create];
    return typeof chosen === 'function' ? chosen(call) : chosen!;
  },
});

it('begins again with everything typed once the service has dropped the registration', async () => {
  const { reaches, register, send } = visitor(
    except('t2', { status: 401, body: { result: false, message: 'Start over', error_code: 1 } }),
  );
  await reaches(2);
  await send(submitStep3());
  expect(register()).toMatchObject({ ...typed, activeStep: 0, createToken: null, requesting: false });
  await send(submitFirstStep('female'));
  expect(register()).toMatchObject({ activeStep: 1, createToken: 't1', failureMessage: 'Start over' });
});

it('begins again, without the other country’s places, when the member changes the country', async () => {
  const late: ((reply: { body: unknown }) => void)[] = [];
  let isSlow = false;
  const { reaches, register, send, settle } = visitor({
    [create]: (call) =>
      isSlow
        ? new Promise<{ body: unknown }>((resolve) => late.push(resolve))
        : (service[create] as (sent: typeof call) => { body: unknown })(call),
  });
  await reaches(1);
  isSlow = true;
  await send(submitStep1(false), saveCountryRequested(countryData().ID));
  const fresh = { ...typed, location: null, activeStep: 0, createToken: null, requesting: false };
  expect(register()).toMatchObject(fresh);
  await send(submitFirstStep('female'), saveCountryRequested(countryData().JP));
  const answerLate = () =>
    late.splice(0).forEach((reply) => reply({ body: { ...created, user_create_token: 'old' } }));
  answerLate();
  await settle();
  expect(register()).toMatchObject(fresh);

  // The step of the one country holds up none of the other.
  await send(submitFirstStep('female'));
  answerLate();
  await settle();
  await send(submitStep1(false), saveCountryRequested(countryData().ID));
  isSlow = false;
  await send(submitFirstStep('female'));
  await send(submitStep1(false));
  expect(register()).toMatchObject({ activeStep: 2, createToken: 't2', requesting: false });
  // The same country again, as the first screen says it whenever it opens, changes nothing.
  await send(saveCountryRequested(countryData().ID));
  expect(register().activeStep).toBe(2);
});

it.each<[string, Replies[string] | undefined, string]>([
  ['the connection is gone', undefined, 'Please check your connection and try again.'],
  ['the service refuses', { status: 422, body: { message: 'Taken', error_code: 3 } }, 'Taken'],
  ['the service refuses politely', { body: { result: false, message: 'Taken' } }, 'Taken'],
])('tells what happened when %s, and stays where it was', async (_, reply, failureMessage) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { reaches, register, send } = visitor({ [verify]: reply as Replies[string] });
  await reaches(3);
  await send(authenticatePhone());
  expect(register()).toMatchObject({ activeStep: 3, requesting: false, failureMessage });
  complaints.mockRestore();
});

it('lets the member try again when the service doesn’t answer for half a minute', async () => {
  const { reaches, register, store } = visitor({ [verify]: new Promise<never>(() => {}) });
  await reaches(3);
  jest.useFakeTimers();
  store.dispatch(authenticatePhone());
  await jest.advanceTimersByTimeAsync(29_000);
  expect(register().requesting).toBe(true);
  await jest.advanceTimersByTimeAsync(1_000);
  expect(register()).toMatchObject({ requesting: false, failed: true });
  jest.useRealTimers();
});

it('sends a step once, however often its button is pressed', async () => {
  const { callsTo, reaches, register, send } = visitor();
  await reaches(2);
  await send(submitStep3(), submitStep3());
  expect(callsTo(create)).toHaveLength(3);
  expect(register().activeStep).toBe(3);
});

it('a new code ends the check of the old one, and only a sent one leads back', async () => {
  const isBack = jest.fn();
  let reply: Awaited<Replies[string]> = { status: 422, body: { message: 'No such number' } };
  const { callsTo, reaches, register, send, store } = visitor({ [resend]: () => reply as never });
  await reaches(3);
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
  expect(isBack).toHaveBeenCalledTimes(1);
});

it('fetches the places again after a failure', async () => {
  const route = 'GET /v1/profile_masters/prefecture/';
  const place = { id: 13, name: '東京都', enabled: true, sort_order: 13, non_selected: false };
  let reply: { status?: number; body: unknown } = offline;
  const { register, send } = visitor({ [route]: () => reply });
  await send(fetchPrefectures());
  expect(register().prefectures).toEqual([]);
  reply = { body: { result: true, message: '', contents: [place] } };
  await send(fetchPrefectures());
  expect(register().prefectures).toEqual([tokyo]);
});

it('a man who looked at members before is no visitor any more, and his newest push token holds', async () => {
  let answer!: (reply: { body: unknown }) => void;
  const content = { device_id: 'phone', platform_type: 'android', device_token: 'old', later: false };
  const { callsTo, reaches, send, store } = visitor({
    'POST /v1/before_create': new Promise<{ body: unknown }>((resolve) => (answer = resolve)),
    'POST /v1/before_create/delete': { body: { result: true } },
  });
  await send(postBeforeCreateRequest('phone', 'android', 'old', false));
  await reaches(3);
  answer({ body: { result: true, message: null, content } });
  await send(setGender('male'), storeDeviceTokenRequest('new'), authenticatePhone());
  expect(store.getState().login.token).toBe('auth');
  expect(callsTo('POST /v1/before_create/delete')[0]?.query).toEqual({
    device_id: 'phone',
    platform_type: 'android',
  });
  expect(callsTo('POST /v1/users/update_device_token').map(({ body }) => body)).toEqual([
    { device_token_android: 'new' },
  ]);
});

it('keeps no password, code or token where others could read it, and resumes without them', async () => {
  const { reaches, send, store } = visitor();
  await reaches(3);
  await send(setAuthenticationCode('123456'));
  const plain = new Map<string, string>();
  const secure = new Map<string, string>();
  const restart = (into: typeof store) =>
    createPersistor(into, {
      plans,
      storage: {
        getItem: async (key) => plain.get(key) ?? null,
        setItem: async (key, value) => void plain.set(key, value),
        removeItem: async (key) => void plain.delete(key),
      },
      secrets: {
        get: async (key) => secure.get(key) ?? null,
        set: async (key, value) => void secure.set(key, value),
        remove: async (key) => void secure.delete(key),
      },
      otherWindows,
      onLeavingForeground: () => () => undefined,
      report: (error) => {
        throw error;
      },
    });
  const first = restart(store);
  await first.start();
  await send(setNickname('Aoi H'));
  await first.flush();
  expect([...plain.values()].join()).toContain('Aoi H');
  expect([...plain.values()].join()).not.toMatch(/pass word|123456|"auth"|"t2"/);

  const next = visitor();
  await restart(next.store).start();
  expect(next.register()).toMatchObject({
    activeStep: 3,
    authToken: 'auth',
    password: null,
    nickname: 'Aoi H',
  });

  // A step whose token is gone could never be finished.
  secure.clear();
  const later = visitor();
  await restart(later.store).start();
  expect(later.register()).toMatchObject({ activeStep: 0, nickname: 'Aoi H', phone: '09011112222' });
});
