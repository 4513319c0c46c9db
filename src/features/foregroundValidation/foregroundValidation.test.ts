import { agreePrivacyPolicyRequested, agreeTermsOfServiceRequested } from '@/features/agreements/actions';
import { PrivacyPolicyAgreementSaga } from '@/features/agreements/saga';
import { firstLikeSelector } from '@/features/likes/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { marketing } from '@/platform/marketing/marketing';
import { testStore, type Replies } from '@/store/testStore';

import { finishDailyLikeRecommend, finishDailyPickup, foregroundValidateRequested } from './actions';
import { ForegroundValidationSaga } from './saga';
import {
  dailyPickupSelector,
  doneDailyLikeRecommendSelector,
  featureFlagSelector,
  loginBonusImageSelector,
} from './selectors';

jest.mock('@/platform/marketing/marketing', () => ({ marketing: { identify: jest.fn() } }));

const validation = {
  daily_login: { give_bonus: true, image: 'https://quorel.example/bonus.png' },
  force_version_up: false,
  force_privacy_policy: false,
  force_privacy_policy_date: '2026-12-01',
  force_terms_of_service: false,
  force_terms_of_service_date: '2026-12-01',
  pear: false,
  unlimited_free_relation_status: false,
  news_flash: false,
  visitor_user_list_modal_display: false,
  daily_pickup: false,
  feature_flags: [
    { name: 'blue', enabled: true },
    { name: 'blue', enabled: false },
  ],
  done_daily_like_recommend: false,
  user_restriction_type: null,
};
const route = 'POST /v2/users/foreground_validate_handler';

async function validated(body: unknown, more: Replies = {}) {
  const service = testStore([ForegroundValidationSaga, PrivacyPolicyAgreementSaga], {
    [route]: { body },
    ...more,
  });
  await service.settle();
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(foregroundValidateRequested());
  await service.settle();
  return service;
}

it('holds what the service demands and grants', async () => {
  const { store, callsTo } = await validated(validation);
  expect(callsTo(route)).toHaveLength(1);
  expect(callsTo(route)[0]?.query).toEqual({ auth_token: 'T' });
  expect(loginBonusImageSelector(store.getState())).toEqual({ uri: 'https://quorel.example/bonus.png' });
  expect(featureFlagSelector('blue')(store.getState())).toBe(true);
  expect(featureFlagSelector('green')(store.getState())).toBe(false);
});

it.each([
  ['no bonus given', { give_bonus: false, image: 'x' }, undefined],
  ['a bonus without a picture', { give_bonus: true, image: '' }, null],
])('shows no picture for %s', async (_, daily_login, image) => {
  const { store } = await validated({ ...validation, daily_login });
  expect(loginBonusImageSelector(store.getState())).toBe(image);
});

it('offers nothing again that was done with while the service was being asked', async () => {
  let answer = () => {};
  const due = { ...validation, daily_pickup: true };
  const { store, settle } = await validated(due, {
    [route]: () => new Promise((resolve) => (answer = () => resolve({ body: due }))),
  });
  store.dispatch(finishDailyPickup());
  store.dispatch(finishDailyLikeRecommend());
  answer();
  await settle();
  const isOffered = () => [
    dailyPickupSelector(store.getState()),
    !doneDailyLikeRecommendSelector(store.getState()),
  ];
  expect(isOffered()).toEqual([false, false]);
  // The next day.
  store.dispatch(foregroundValidateRequested());
  await settle();
  answer();
  await settle();
  expect(isOffered()).toEqual([true, true]);
});

it('keeps the last conditions when a reply is incomplete', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store } = await validated({ ...validation, pear: true, force_privacy_policy_date: undefined });
  expect(store.getState().foregroundValidation).toMatchObject({ requesting: false, error: true });
  expect(store.getState().foregroundValidation.isPear).toBeUndefined();
  complaints.mockRestore();
});

it('lets the other agreement be sent after one of two has failed', async () => {
  const demanded = { ...validation, force_privacy_policy: true, force_terms_of_service: true };
  const { store, settle } = await validated(
    { ...demanded, force_privacy_policy: false },
    { 'PATCH /v1/users/update_privacy_policy_confirmed_at': { body: { result: true } } },
  );
  store.dispatch(agreePrivacyPolicyRequested());
  store.dispatch(agreeTermsOfServiceRequested());
  await settle();
  expect(store.getState().agreements).toMatchObject({
    privacyPolicyRequesting: false,
    privacyPolicySucceeded: true,
    termsOfServiceRequesting: false,
    termsOfServiceFailed: true,
    termsOfServiceSucceeded: false,
  });
});

it('asks for the news although the marketing service is down', async () => {
  const complaints = jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(marketing.identify).mockRejectedValueOnce(new Error('down'));
  const sender = { user_id: 8, name: 'Ren', sex_enum: 'male', online: true };
  const profile = { ...sender, age: 30, height: null, prof_address: null, prof_job: null };
  const { store } = await validated(
    { ...validation, news_flash: true },
    {
      'GET /v1/users/news_flash': {
        body: { result: true, message: '', response: [{ id: 1, news_type: 'got_first_like', profile }] },
      },
    },
  );
  expect(store.getState().foregroundValidation.error).toBeUndefined();
  expect(firstLikeSelector(store.getState())).toMatchObject({ userId: 8, gender: 'male' });
  complaints.mockRestore();
});

it('asks again later though the question of the start was never answered', async () => {
  jest.useFakeTimers();
  const { store, run, callsTo } = testStore([], { [route]: new Promise(() => {}) });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  run(ForegroundValidationSaga);
  await jest.advanceTimersByTimeAsync(60_000);
  store.dispatch(foregroundValidateRequested());
  await jest.advanceTimersByTimeAsync(0);
  expect(callsTo(route)).toHaveLength(2);
  jest.useRealTimers();
});
