import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  fetchInstantDateSettingRequested,
  setInstantDateSetting,
  updateInstantDateSettingRequested,
} from './actions';
import { OffersSaga } from './saga';
import { instantDateSettingSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const wireSetting = { id: 7, enabled: false, hide_matched: false, prefecture: { id: 13 } };
const held = { id: 7, enabled: false, hideMatched: false, prefectureId: 13 };

async function change(reply: Replies[string]) {
  const service = testStore([OffersSaga], {
    'GET /v1/instant_dates/setting': {
      body: { result: true, instant_date_setting: wireSetting },
    },
    'PATCH /v1/instant_dates/setting': reply,
  });
  const setting = () => instantDateSettingSelector(service.store.getState());
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchInstantDateSettingRequested());
  await service.settle();
  expect(setting()).toEqual(held);
  const wanted = { ...held, enabled: true };
  service.store.dispatch(setInstantDateSetting(wanted));
  service.store.dispatch(updateInstantDateSettingRequested(wanted));
  expect(setting()?.enabled).toBe(true);
  await service.settle();
  return { ...service, setting };
}

it('sends what the member has switched, which then stands', async () => {
  const { callsTo, setting } = await change({ body: { result: true } });
  expect(callsTo('PATCH /v1/instant_dates/setting')[0]?.body).toEqual({
    auth_token: 'T',
    enabled: true,
    hide_matched: false,
    prefecture_id: 13,
  });
  expect(setting()?.enabled).toBe(true);
});

it('switches back and says why when the service doesn’t take it', async () => {
  const { setting } = await change({ body: { result: false, message: 'Not today', error_code: 7 } });
  expect(setting()).toEqual(held);
  expect(showAlert).toHaveBeenCalledWith(undefined, 'Not today');
});

it('switches back without a connection', async () => {
  expect((await change(Promise.reject(new Error('No connection')))).setting()).toEqual(held);
});

it('shows what the service holds after the answer to a change was lost', async () => {
  let enabled = false;
  const { store, settle } = testStore([OffersSaga], {
    'GET /v1/instant_dates/setting': () => ({
      body: { result: true, instant_date_setting: { ...wireSetting, enabled } },
    }),
    'PATCH /v1/instant_dates/setting': () => {
      enabled = true;
      return { status: 502, body: '' };
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(updateInstantDateSettingRequested({ enabled: true }));
  await settle();
  expect(instantDateSettingSelector(store.getState())).toEqual({ ...held, enabled: true });
});

it('keeps what was switched before the setting had been read', async () => {
  const reply = { result: true, instant_date_setting: { ...wireSetting, hide_matched: true } };
  let accept = () => {};
  const { store, settle } = testStore([OffersSaga], {
    'GET /v1/instant_dates/setting': { body: reply },
    'PATCH /v1/instant_dates/setting': new Promise((resolve) => {
      accept = () => resolve({ body: { result: true } });
    }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchInstantDateSettingRequested());
  store.dispatch(setInstantDateSetting({ enabled: true }));
  store.dispatch(updateInstantDateSettingRequested({ enabled: true }));
  await settle();
  expect(instantDateSettingSelector(store.getState())).toEqual({ ...held, enabled: true, hideMatched: true });
  accept();
  await settle();
  expect(instantDateSettingSelector(store.getState())).toEqual({ ...held, enabled: true, hideMatched: true });
});

it('leaves the service with what was switched last, whichever request is quicker, and shows nothing else meanwhile', async () => {
  let enabled = false;
  let arrivals: (() => void)[] = [];
  const { store, settle } = testStore([OffersSaga], {
    'PATCH /v1/instant_dates/setting': ({ body }) =>
      new Promise((resolve) => {
        arrivals.push(() => {
          ({ enabled } = body as typeof wireSetting);
          resolve({ body: { result: true } });
        });
      }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  for (const wanted of [true, false]) {
    store.dispatch(setInstantDateSetting({ enabled: wanted }));
    store.dispatch(updateInstantDateSettingRequested({ enabled: wanted }));
  }
  await settle();
  while (arrivals.length > 0) {
    const latestFirst = arrivals.reverse();
    arrivals = [];
    latestFirst.forEach((arrive) => arrive());
    await settle();
    expect(instantDateSettingSelector(store.getState())?.enabled).toBe(false);
  }
  expect(enabled).toBe(false);
});
