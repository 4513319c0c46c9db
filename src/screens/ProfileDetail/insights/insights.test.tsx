import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess, refreshMyProfile } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { PickedUpDataSaga } from '@/features/pickedUpData/saga';
import {
  convertSecondToResponseTimeText,
  convertUserTypeToCharacteristics,
} from '@/features/pickedUpData/texts';
import { fetchProfileSucceeded, resetProfile } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { ProfileDetailSaga } from '@/features/profileDetail/saga';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { openBilling } from '@/routes/billingPages';
import type { ProfileDetailParams } from '@/routes/params';
import { testStore, type Replies } from '@/store/testStore';

import { InsightTabs } from './InsightTabs';
import { scaleOf } from './scale';
import { behindTab, insightTabs } from './tabs';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: jest.fn(() => true),
}));
jest.mock('@/routes/billingPages', () => ({
  ...jest.requireActual('@/routes/billingPages'),
  openBilling: jest.fn(),
}));

const man = { userId: 7, gender: Gender.Man } as MyProfile;
const woman = { userId: 7, gender: Gender.Woman } as MyProfile;
const plus = { ...woman, quorelPlusMember: true };
const shown = {
  ...woman,
  images: [{ imageUrl: { status: ReviewStatus.Accepted } }],
  movies: [{ approvableStatus: ReviewStatus.Accepted }],
} as MyProfile;
const other = {
  userId: 8,
  pickedUpdataForFree: false,
  appointmentIncommingFeedbackPerYearCount: 2,
  safetyCheckReason: null,
} as Profile;

const data = 'POST /v3/users/scouters';
const check = 'PUT /v1/users/safety_check_infos';
const feedback = 'POST /v1/users/feedback/statistics';

const report = {
  profile_type: null,
  login_counts_per_hour: [{ time: 0, per: 3 }],
  period_from_registration_date: '3 months',
  period_from_age_confirmed_date: null,
  last_sign_in_at: null,
  reply_relation_rate: 0,
  reply_message_rate: null,
  active_msg_day_of_the_week: null,
  first_msg_res_avg_sec: 61,
  bulletin_board_post_count: 0,
  screenshot_count: 0,
  user_violation_info: [],
};
const scale = { title: 'Mood', contents: [{ id: 1, title: 'Calm', content_value: 1 }], value: null };
const replies: Replies = {
  [data]: { body: report },
  [check]: {
    body: {
      result: true,
      contents: [{ name: 'Money', user_violation_info_detail: [{ name: 'Asked for money', count: 2 }] }],
      expire_date_at: '2027/01/23',
    },
  },
  [feedback]: { body: { result: true, contents: [scale], expire_date_at: null } },
};

async function open(me: MyProfile, record: Partial<Profile> = {}, answers = replies) {
  const service = testStore([ProfileDetailSaga, PickedUpDataSaga], answers);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess(me));
  service.store.dispatch(fetchProfileSucceeded({ ...other, ...record }));
  const profile = () => (
    <Provider store={service.store}>
      <InsightTabs params={{ userId: 8 }} />
    </Provider>
  );
  const { rerender } = await render(profile());
  const settle = () => act(service.settle);
  return {
    ...service,
    settle,
    /** Another screen opens over the profile, or closes. */
    async show(isInFront: boolean) {
      jest.mocked(useIsFocused).mockReturnValue(isInFront);
      await rerender(profile());
    },
    async tap(name: string) {
      await fireEvent.press(screen.getByRole('tab', { name }));
      await settle();
    },
  };
}

const answer = (text: string) =>
  act(() => {
    const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    buttons?.find((button) => button.text === text)?.onPress?.();
  });

beforeEach(() => jest.mocked(showAlert).mockClear());

it('spends a man’s points on a report only after a yes, and once', async () => {
  const { tap, settle, calls, callsTo } = await open(man);
  await tap('Insights');
  expect(calls).toEqual([]);
  await answer('Not now');
  expect(screen.getByRole('tab', { name: 'Profile' })).toBeSelected();
  await tap('Insights');
  await answer('Open');
  await settle();
  expect(screen.getByText('0%')).toBeTruthy();
  expect(screen.getByText('About 1 min')).toBeTruthy();
  await tap('Profile');
  await tap('Insights');
  expect(callsTo(data)).toHaveLength(1);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it.each([
  ['nothing', true, 0, 1],
  ['points', false, 1, 0],
])(
  'waits for the profile to tell that a report costs a man %s',
  async (_, pickedUpdataForFree, questions, fetched) => {
    const { store, tap, settle, show, callsTo } = await open(man);
    await act(() => store.dispatch(resetProfile(8)));
    await tap('Insights');
    expect(screen.getByRole('button', { name: 'Open' })).toBeDisabled();
    expect(showAlert).not.toHaveBeenCalled();
    await act(() => store.dispatch(fetchProfileSucceeded({ ...other, pickedUpdataForFree })));
    await settle();
    expect(showAlert).toHaveBeenCalledTimes(questions);
    expect(callsTo(data)).toHaveLength(fetched);
    await act(() => store.dispatch(resetProfile(8)));
    // Another screen lies over the profile, and nobody asks there.
    await show(false);
    await act(() => store.dispatch(fetchProfileSucceeded(other)));
    expect(showAlert).toHaveBeenCalledTimes(questions);
    await show(true);
  },
);

it('asks for no points again where a lost answer had opened the report', async () => {
  const lost = { status: 504, body: '' };
  const profile = 'GET /v2/users/8/profile';
  const looks = [lost];
  const reports = [lost, replies[data] as { body: object }];
  const { tap, settle, callsTo, store } = await open(
    man,
    {},
    { [data]: () => reports.shift()!, [profile]: () => looks.shift() ?? new Promise(() => {}) },
  );
  await tap('Insights');
  await answer('Open');
  await settle();
  // The second call is for the profile itself, which tells what stands open.
  expect(callsTo(profile)).toHaveLength(2);
  await act(() => store.dispatch(fetchProfileSucceeded({ ...other, pickedUpdataForFree: true })));
  jest.mocked(showAlert).mockClear();
  await fireEvent.press(screen.getByRole('button', { name: 'Open' }));
  await settle();
  expect(showAlert).not.toHaveBeenCalled();
  expect(callsTo(data)).toHaveLength(2);
});

it('asks no second time for feedback that is on its way', async () => {
  const { tap, callsTo } = await open(
    { ...man, goldChargingMember: true },
    {},
    {
      [feedback]: () => new Promise(() => {}),
    },
  );
  await tap('Dates');
  await answer('Open');
  await tap('Profile');
  await tap('Dates');
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(callsTo(feedback)).toHaveLength(1);
});

it.each([
  ['without gold', man, 'Date feedback comes with the Gold plan.'],
  ['with gold', { ...man, goldChargingMember: true }, 'Date feedback is included.'],
])('promises a man %s no more than he gets', async (_, me, promise) => {
  const { tap } = await open(me);
  await tap('Insights');
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toContain(promise);
});

it('neither asks nor pays for feedback that a man without gold can’t see', async () => {
  const { tap, calls } = await open({ ...man, normalChargingMember: true });
  await tap('Dates');
  expect(screen.getByText('See the Gold plan')).toBeTruthy();
  expect(showAlert).not.toHaveBeenCalled();
  expect(calls).toEqual([]);
});

it('opens the reports on a man once the term is paid for', async () => {
  let isRich = false;
  const { tap, settle, callsTo, store } = await open(
    woman,
    {},
    {
      ...replies,
      [check]: (call) =>
        isRich
          ? (replies[check] as { body: object })
          : { body: { result: false, message: `No points ${call.route}` } },
    },
  );
  await tap('Safety');
  await fireEvent.press(screen.getByText('Use 5 points'));
  await settle();
  // Her balance has been asked for.
  await act(() => store.dispatch(fetchMyProfileSuccess(woman)));
  expect(screen.getByText('Use 5 points')).toBeTruthy();
  expect(screen.getByRole('tab', { name: 'Safety', includeHiddenElements: true })).not.toBeSelected();
  isRich = true;
  await fireEvent.press(screen.getByText('Use 5 points'));
  await settle();
  expect(screen.getByText('Asked for money (2)')).toBeTruthy();
  expect(screen.getByText('1-month check')).toBeTruthy();
  expect(callsTo(check)[0]?.body).toEqual({ target_user_id: '8', reason: 'safety_check_one_month' });
});

it('offers a woman the reports again when she comes back from the plus membership, unless she has it now', async () => {
  const { tap, store, show } = await open(woman);
  const offer = () => screen.queryByRole('button', { name: 'Use 5 points' });
  await tap('Safety');
  await fireEvent.press(screen.getByText('Free with quorel plus'));
  expect(openBilling).toHaveBeenCalled();
  await show(false);
  await waitFor(() => expect(offer()).toBeNull());
  await show(true);
  expect(offer()).toBeEnabled();
  // As the page that sells it closes.
  await act(() => store.dispatch(refreshMyProfile()));
  expect(offer()).toBeDisabled();
  for (const profile of [plus, woman]) {
    await act(() => store.dispatch(fetchMyProfileSuccess(profile)));
    await waitFor(() => expect(offer()).toBeNull());
  }
});

it('sells no longer term to a woman who may have the plus membership by now, and shows what that brings', async () => {
  const { tap, store, settle, callsTo } = await open(woman, { safetyCheckReason: 'safety_check_one_month' });
  await tap('Safety');
  await fireEvent.press(screen.getByText(t('violationCheck.MoreThreeMonth')));
  const offer = () => screen.queryByRole('button', { name: t('violationCheck.threeMonthModal.User') });
  expect(offer()).toBeEnabled();
  await act(() => store.dispatch(refreshMyProfile()));
  expect(offer()).toBeDisabled();
  await act(() => store.dispatch(fetchMyProfileSuccess(plus)));
  await settle();
  await waitFor(() => expect(offer()).toBeNull());
  const reasons = () => callsTo(check).map(({ body }) => (body as { reason: string }).reason);
  expect(reasons()).toEqual(['safety_check_one_month', 'safety_check_quorel_plus']);
  // Its end buys nothing.
  await act(() => store.dispatch(fetchMyProfileSuccess(woman)));
  await settle();
  expect(reasons()).toHaveLength(2);
});

it('shows a plus member everything without a question', async () => {
  const { tap, callsTo } = await open(plus);
  await tap('Safety');
  expect(screen.getByText('Asked for money (2)')).toBeTruthy();
  await tap('Dates');
  expect(screen.getByText('Mood')).toBeTruthy();
  expect(showAlert).not.toHaveBeenCalled();
  expect(callsTo(check)[0]?.body).toMatchObject({ reason: 'safety_check_quorel_plus' });
});

it.each<[string, MyProfile, Partial<Profile> | undefined, 'tab' | 'offer' | undefined]>([
  ['who has bought nothing', woman, other, 'offer'],
  ['whose photo and movie are accepted', shown, other, 'tab'],
  ['who holds a term', woman, { ...other, safetyCheckReason: 'safety_check_one_month' }, 'tab'],
  ['for whom the profile is still on its way', woman, undefined, undefined],
])('leads a woman %s from the feedback’s tab on', (_, me, record, behind) => {
  expect(behindTab('FeedbackStatistics', record, me)).toBe(behind);
});

it.each<[string, Partial<ProfileDetailParams>, Partial<Profile>, number]>([
  ['a member', {}, other, 3],
  ['a member without feedback', {}, { ...other, appointmentIncommingFeedbackPerYearCount: 0 }, 2],
  ['oneself', { userId: 7 }, other, 0],
  ['the service', { isOfficialUser: true }, other, 0],
  ['a member who blocks the viewer', {}, { ...other, incomingBlock: true }, 0],
  ['a member of the daily pickup', { transitionSource: TransitionSource.DailyPickup }, other, 0],
])('%s has so many tabs', (_, params, record, count) => {
  expect(insightTabs({ userId: 8, ...params }, record, man)).toHaveLength(count);
});

it.each([
  [0, 'Within a minute'],
  [60, 'Within a minute'],
  [61, 'About 1 min'],
  [3600, 'About 60 min'],
  [3601, 'About 1 h'],
  [604_800, 'About 7 d'],
  [2_678_400, 'About 4 wk'],
  [2_678_401, 'Over a month'],
])('%s seconds to an answer are "%s"', (seconds, text) => {
  expect(convertSecondToResponseTimeText(seconds)).toBe(text);
});

it('tells an apprentice from a hunter', () => {
  expect(convertUserTypeToCharacteristics({ type: 'ハンター見習い', color: '黄色' })).toEqual({
    characteristics: 'Apprentice',
    colorCharacteristics: 'Yellow',
  });
});

it.each([
  [null, { low: true, high: true }, 0.5],
  [2.46, { low: true, high: true }, 0.49],
  [2.44, { low: true, high: false }, 0.48],
  [4, { low: false, high: true }, 1],
])('an answer of %s between 1 and 4 fits', (value, fits, place) => {
  const contents = [
    { id: 2, title: 'Lively', content_value: 4 },
    { id: 1, title: 'Calm', content_value: 1 },
  ];
  const found = scaleOf({ title: 'Mood', contents, value });
  expect(found).toMatchObject({ low: 'Calm', high: 'Lively', fits });
  expect(found?.place).toBeCloseTo(place, 2);
});
