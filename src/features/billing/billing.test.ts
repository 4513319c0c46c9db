import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { tabsInFront } from '@/routes/tabsInFront';
import { overloaded } from '@/testing/lostAnswer';
import { testStore, type Replies } from '@/store/testStore';

import {
  checkLackOfPoints,
  fetchAutoChargeSettingRequest,
  fetchAutoChargeSettingSucceeded,
  setIsNeedCheckLackOfPoints,
  updateAutoChargeSettingRequest,
} from './actions';
import { BillingSaga } from './saga';
import {
  isAutoChargeOnSelector,
  isNeedCheckLackOfPointsSelector,
  isVisibleLackOfPointsModal,
} from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/routes/tabsInFront', () => ({ tabsInFront: jest.fn() }));
jest.mock('@/features/mainUserProfile/parsers', () => ({
  parseMyProfileResponse: ({ data }: { data: unknown }) => data,
}));

const root = '/v1/users/auto_charge_settings';
const charge = `POST ${root}/30points`;
const setting = (enabled: boolean) => ({ body: { enabled, credit_card_registration: true } });

function signedIn(replies: Replies) {
  const test = testStore([ErrorInterceptorSaga, BillingSaga], replies);
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return test;
}

it.each([
  ['31 points left', 31, true, false, 0],
  ['30 points left', 30, false, true, 0],
  ['30 points left and the point pass mode on', 30, true, false, 1],
])('after a spend with %s', async (_, point, isOn, isOffered, charges) => {
  const { store, callsTo, actionTypes, settle } = signedIn({
    'GET /v1/users/me/profile': { body: { point } },
    [`GET ${root}/show`]: setting(isOn),
    [charge]: { body: { stripe_url: 'https://quorel.example/pay' } },
  });
  // What is remembered is no consent.
  store.dispatch(fetchAutoChargeSettingSucceeded({ enabled: !isOn, creditCardRegistration: true }));
  store.dispatch(setIsNeedCheckLackOfPoints('boost'));
  store.dispatch(checkLackOfPoints());
  store.dispatch(checkLackOfPoints());
  await settle();
  expect(isVisibleLackOfPointsModal(store.getState())).toBe(isOffered);
  expect(callsTo(charge)).toHaveLength(charges);
  // The card was charged: the balance on screen is an old one.
  expect(actionTypes().filter((type) => type === 'FetchMyProfileRequested')).toHaveLength(charges);
  expect(jest.mocked(navigateTo).mock.calls).toEqual(
    charges ? [['WebPage', { url: 'https://quorel.example/pay' }]] : [],
  );
  expect(isNeedCheckLackOfPointsSelector(store.getState())).toBe(false);
  jest.mocked(navigateTo).mockClear();
});

it('charges no card for points that were bought while the balance was being judged', async () => {
  let tellSetting = (_: ReturnType<typeof setting>) => {};
  let point = 20;
  const { store, callsTo, settle } = signedIn({
    'GET /v1/users/me/profile': () => ({ body: { point } }),
    [`GET ${root}/show`]: () => new Promise((resolve) => (tellSetting = resolve)),
    [charge]: { body: {} },
  });
  store.dispatch(checkLackOfPoints());
  await settle();
  point = 50;
  tellSetting(setting(true));
  await settle();
  expect(callsTo(charge)).toHaveLength(0);
  expect(isVisibleLackOfPointsModal(store.getState())).toBe(false);
});

it.each([
  ['accepted', setting(false)],
  ['accepted, but the answer is lost', { status: 504, body: {} }],
])('charges no card once its owner has begun to switch that off: %s', async (_, answer) => {
  let isOn = true;
  const waiting: Record<string, () => void> = {};
  const late = <R>(name: string, reply: () => R) =>
    new Promise<R>((resolve) => (waiting[name] = () => resolve(reply())));
  const { store, callsTo, settle } = signedIn({
    'GET /v1/users/me/profile': () => late('balance', () => ({ body: { point: 20 } })),
    [`GET ${root}/show`]: () => setting(isOn),
    [`POST ${root}/change`]: () => {
      isOn = false;
      return late('change', () => answer);
    },
    [charge]: { body: {} },
  });
  const arrives = async (name: string) => {
    waiting[name]?.();
    await settle();
  };
  store.dispatch(checkLackOfPoints());
  await settle();
  await arrives('balance');
  // The setting was on, and the newest balance is asked for.
  store.dispatch(updateAutoChargeSettingRequest(false));
  await settle();
  await arrives('change');
  await arrives('balance');
  expect(callsTo(charge)).toHaveLength(0);
  expect(isVisibleLackOfPointsModal(store.getState())).toBe(true);
});

it.each([
  ['the page that confirms a charge', true],
  ['the offer of points', false],
])('%s waits until the tabs are in front; the charge and its balance don’t', async (_, isOn) => {
  let comeBack = () => {};
  jest.mocked(tabsInFront).mockReturnValueOnce(new Promise((resolve) => (comeBack = resolve)));
  const { store, callsTo, actionTypes, settle } = signedIn({
    'GET /v1/users/me/profile': { body: { point: 20 } },
    [`GET ${root}/show`]: setting(isOn),
    [charge]: { body: { stripe_url: 'https://quorel.example/pay' } },
  });
  const shown = () =>
    jest.mocked(navigateTo).mock.calls.length + Number(isVisibleLackOfPointsModal(store.getState()));
  store.dispatch(checkLackOfPoints());
  await settle();
  // He goes on spending.
  store.dispatch(checkLackOfPoints());
  await settle();
  expect(shown()).toBe(0);
  expect(callsTo(charge)).toHaveLength(Number(isOn));
  expect(actionTypes().includes('FetchMyProfileRequested')).toBe(isOn);
  comeBack();
  await settle();
  expect(shown()).toBe(1);
});

it('judges no old balance: without a fresh one it waits for the next list', async () => {
  const { store, callsTo, settle } = signedIn({ 'GET /v1/users/me/profile': { status: 503, body: {} } });
  store.dispatch(setIsNeedCheckLackOfPoints('boost'));
  store.dispatch(checkLackOfPoints());
  await settle();
  expect(isNeedCheckLackOfPointsSelector(store.getState())).toBe(true);
  expect(callsTo(charge)).toHaveLength(0);
});

it('tells nobody of a charge that was refused: none was asked for', async () => {
  const { store, callsTo, settle } = signedIn({
    'GET /v1/users/me/profile': { body: { point: 20 } },
    [`GET ${root}/show`]: setting(true),
    [charge]: { status: 422, body: { result: false, message: 'Card expired', error_code: 3 } },
  });
  store.dispatch(checkLackOfPoints());
  await settle();
  expect(callsTo(charge)).toHaveLength(1);
  expect(showAlert).not.toHaveBeenCalled();
});

it('says neither "on" nor "off" after a change of which nobody can tell what became, until the service does', async () => {
  let answer: object = overloaded;
  const { store, settle } = signedIn({
    [`GET ${root}/show`]: () => answer as typeof overloaded,
    [`POST ${root}/change`]: overloaded,
  });
  const isOn = () => isAutoChargeOnSelector(store.getState());
  expect(isOn()).toBeUndefined();
  store.dispatch(fetchAutoChargeSettingSucceeded({ enabled: false, creditCardRegistration: true }));
  store.dispatch(updateAutoChargeSettingRequest(true));
  await settle();
  expect(isOn()).toBeUndefined();
  expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, expect.stringContaining('the setting')]]);
  answer = setting(true);
  store.dispatch(updateAutoChargeSettingRequest(true));
  await settle();
  expect(isOn()).toBe(true);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('shows what the service holds when the point pass mode couldn’t be switched off', async () => {
  const { store, settle } = signedIn({
    [`POST ${root}/change`]: { body: { result: false, message: 'Not now', error_code: 1 } },
  });
  store.dispatch(fetchAutoChargeSettingSucceeded({ enabled: true, creditCardRegistration: true }));
  store.dispatch(updateAutoChargeSettingRequest(false));
  expect(isAutoChargeOnSelector(store.getState())).toBe(false);
  await settle();
  expect(isAutoChargeOnSelector(store.getState())).toBe(true);
  expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, 'Not now']]);
  // Nobody asked for this one.
  store.dispatch(updateAutoChargeSettingRequest(false, true));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('asks the service once for several screens', async () => {
  jest.useFakeTimers();
  const { store, calls } = signedIn({ [`GET ${root}/show`]: setting(true) });
  store.dispatch(fetchAutoChargeSettingRequest());
  store.dispatch(fetchAutoChargeSettingRequest());
  await jest.advanceTimersByTimeAsync(200);
  expect(calls).toHaveLength(1);
  expect(isAutoChargeOnSelector(store.getState())).toBe(true);
  jest.useRealTimers();
});
