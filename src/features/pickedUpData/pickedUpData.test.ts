import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { openFeedbackStatisticSuccess } from '@/features/profileDetail/actions';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import { testStore, type Replies } from '@/store/testStore';

import { fetchPickedUpDataRequested } from './actions';
import { PickedUpDataSaga } from './saga';
import { pickedUpDataSelector, requestingSelector, skipAlertPickupSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const route = 'POST /v3/users/scouters';

const report = {
  profile_type: null,
  login_counts_per_hour: [{ time: 0, per: 3 }],
  period_from_registration_date: '2 months',
  period_from_age_confirmed_date: null,
  last_sign_in_at: null,
  reply_relation_rate: 0,
  reply_message_rate: null,
  active_msg_day_of_the_week: null,
  first_msg_res_avg_sec: 61,
  bulletin_board_post_count: 0,
  screenshot_count: 0,
  user_violation_info: [{ name: 'Money', user_violation_info_detail: [{ name: 'Asked', count: 2 }] }],
};

function start(reply: Replies[string]) {
  const running = testStore([PickedUpDataSaga], { [route]: reply });
  running.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return running;
}

it('fetches a report once, holds it, and has the balance looked at', async () => {
  const { store, settle, callsTo } = start({ body: report });
  store.dispatch(fetchPickedUpDataRequested(123));
  store.dispatch(fetchPickedUpDataRequested(123));
  await settle();
  expect(callsTo(route)).toMatchObject([{ body: { target_user_id: '123' } }]);
  const state = store.getState();
  expect(pickedUpDataSelector(123)(state)).toMatchObject({
    userType: null,
    currentSignInAt: null,
    userScouter: null,
    likeReplyRate: 0,
    violationInfoList: [{ name: 'Money', violationInfoDetail: [{ name: 'Asked', count: 2 }] }],
  });
  expect(skipAlertPickupSelector(123)(state)).toBe(true);
  expect(state.billing).toMatchObject({ isNeedCheckLackOfPoints: true, lackOfPointsModalType: 'pickupData' });
});

it('keeps a report that was paid for when the date feedback is opened, too', async () => {
  const { store, settle } = start({ body: report });
  store.dispatch(fetchPickedUpDataRequested(123));
  await settle();
  for (const userId of [123, 124]) {
    store.dispatch(openFeedbackStatisticSuccess(userId, SafetyCheckTerm.SafetyCheckOneMonth, []));
    expect(skipAlertPickupSelector(userId)(store.getState())).toBe(true);
  }
  expect(pickedUpDataSelector(123)(store.getState())).toBeDefined();
});

it.each([
  ['a refusal', { status: 400, body: { result: false, message: 'No points', error_code: 8 } }],
  ['a reply that is no report', { body: { ...report, user_violation_info: undefined } }],
])('asks again after %s', async (_, reply) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const running = start(reply);
  running.store.dispatch(fetchPickedUpDataRequested(123));
  await running.settle();
  const state = running.store.getState();
  expect(requestingSelector(123)(state)).toBe(false);
  expect(skipAlertPickupSelector(123)(state)).toBe(false);
  expect(state.billing.isNeedCheckLackOfPoints).toBe(false);
  complaints.mockRestore();
});
