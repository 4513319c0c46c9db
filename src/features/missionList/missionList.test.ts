import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { navigateTo } from '@/routes/navigateTo';
import { openContentLink } from '@/routes/openContentLink';
import { testStore, type Replies } from '@/store/testStore';

import { fetchUserMissionsRequested } from './actions';
import { missionLink } from './missionLink';
import type { MissionRecord } from './records';
import { MissionListSaga } from './saga';
import { userMissionsSelector } from './selectors';
import { daysLeft } from './timeLeft';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/routes/openContentLink', () => ({ openContentLink: jest.fn() }));

const audience = Object.fromEntries(
  [
    'icon_image title subtitle target_type unit_type reward_type link sex age_certification payment_type',
    'device_type age_limit self_certification payment_status_so_far registration_inflow_source cta_type',
  ]
    .join(' ')
    .split(' ')
    .map((name) => [name, '']),
);
const mission = (title: string, facts: object = {}) => ({
  value: 2,
  update_value_date: '2026-01-01T00:00:00Z',
  limit_date: '2026-02-01T00:00:00Z',
  cleared: false,
  mission: {
    ...audience,
    title,
    count: 5,
    reward_count: 3,
    use_external_browser: false,
    pear_users_permission: true,
    disabled_auto_renew: false,
    payment_remaining: 0,
    ps_store_id: 0,
    sort_order: 1,
    limit_term_from_user_created: null,
    limit_term_from_start_mission: 14,
    repeat_term: 0,
    ...facts,
  },
});

it('keeps the missions that can be read, and those it has when none arrive', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const answers: { status?: number; body: object }[] = [
    {
      body: {
        result: true,
        contents: [mission('Like'), mission('Broken', { link: null }), mission('Smile')],
      },
    },
    { body: { result: false, message: 'No', error_code: 5 } },
  ];
  const { store, settle } = testStore([MissionListSaga], {
    'POST /v1/users/missions': () => answers.shift()!,
  } satisfies Replies);
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  for (let visit = 0; visit < 2; visit += 1) {
    store.dispatch(fetchUserMissionsRequested());
    await settle();
    expect(userMissionsSelector(store.getState()).map((one) => one.mission.title)).toEqual(['Like', 'Smile']);
  }
  expect(store.getState().missionList).toMatchObject({ requesting: false, failed: true });
  complaints.mockRestore();
});

it('opens a mission’s link, or else the members who are recommended', async () => {
  await missionLink('male', { link: 'quorel://dashboard' } as MissionRecord);
  expect(openContentLink).toHaveBeenCalledWith('quorel://dashboard');
  await missionLink('male', { link: '' } as MissionRecord);
  await missionLink('female', { link: '' } as MissionRecord);
  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    ['SearchResultWomanRecommended'],
    ['SearchResultManRecommended'],
  ]);
});

it.each([
  [1.2, 2],
  [-0.3, 0],
  [-4, 0],
  [364.9, 365],
  [400, undefined],
])('counts %s days to the end as %s', (days, shown) => {
  const now = Date.parse('2026-01-01T00:00:00Z');
  expect(daysLeft(new Date(now + days * 86_400_000).toISOString(), now)).toBe(shown);
});
