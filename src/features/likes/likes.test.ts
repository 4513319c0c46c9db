import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Call, type Replies } from '@/store/testStore';

import * as actions from './actions';
import { LikesSaga } from './saga';
import { likesListSelector, targetUserIdSelector, unreadLikesCountSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const routes = {
  list: 'GET /v6/users/incomming/relations/',
  readAll: 'POST /v1/users/incomming/relations/read_all',
  skip: 'POST /v2/users/incomming/relations/skip',
};

const like = (user_id: number, changes: object = {}) => ({
  profile: {
    user_id,
    name: `Member ${user_id}`,
    sex_enum: 'female',
    age: 28,
    prof_address: null,
    height: null,
    prof_job: null,
    online: false,
  },
  room_id: null,
  display_date: '2026-04-01T09:30:00.000Z',
  display_message: 'likes you',
  is_read: false,
  incomming_relation_message: null,
  ...changes,
});
type Period = [name: string, ...likes: object[]];
const page = (...periods: Period[]) => ({
  body: {
    result: true,
    data: {
      disp_count: 3,
      profiles: periods.map(([section_type, ...profiles]) => ({ section_type, profiles })),
    },
  },
});

function start(replies: Replies) {
  const test = testStore([LikesSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return {
    ...test,
    likes: () => test.store.getState().likes,
    shown: () =>
      likesListSelector(test.store.getState()).map(({ sectionType, data }) => [
        sectionType,
        ...data.map(({ userId }) => userId),
      ]),
    async does(action: Parameters<typeof test.store.dispatch>[0]) {
      test.store.dispatch(action);
      await test.settle();
    },
  };
}

const pages: Record<string, ReturnType<typeof page>> = {
  1: page(['Today', like(1), like(2)], ['This week', like(3)]),
  2: page(['This week', like(4)], ['Earlier', like(5)]),
};
const byPage = ({ query }: Call) => pages[query.page!] ?? page();

it('joins the likes of one period across pages, and ends after the last one', async () => {
  const { does, shown, likes, calls } = start({ [routes.list]: byPage });
  await does(actions.likesListRequested());
  expect(likes().isFinishedPaging).toBe(false);
  await does(actions.likesListRequested());
  expect(shown()).toEqual([
    ['Today', 1, 2],
    ['This week', 3, 4],
    ['Earlier', 5],
  ]);
  expect(likes().isFinishedPaging).toBe(true);
  expect(calls[1]?.query).toEqual({ auth_token: 'T', page: '2', except_skipped: '1' });
});

it('leaves out only the like that can’t be read, and goes on behind it', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { does, shown, likes } = start({
    [routes.list]: page(['Today', like(1), like(2, { is_read: undefined }), like(3)]),
  });
  await does(actions.likesListRequested());
  expect(shown()).toEqual([['Today', 1, 3]]);
  expect(likes()).toMatchObject({ isFinishedPaging: false, pageNumber: 2 });
  complaints.mockRestore();
});

it('a refresh wins over a page that is still under way, and keeps what else is known', async () => {
  const late = Promise.withResolvers<ReturnType<typeof page>>();
  const { does, shown, likes } = start({
    [routes.list]: (call) => (call.query.page === '2' ? late.promise : byPage(call)),
  });
  const profile = { userId: 9 } as Parameters<typeof actions.setFirstLike>[0];
  await does(actions.likesListRequested());
  await does(actions.likesListRequested());
  await does(actions.setFirstLike(profile));
  await does(actions.refreshLikesList());
  late.resolve(pages[2]!);
  await does(actions.setUnreadLikesCount(2));
  expect(shown()).toEqual([
    ['Today', 1, 2],
    ['This week', 3],
  ]);
  expect(likes()).toMatchObject({ pageNumber: 2, refreshing: false, firstLike: profile });
});

it.each([
  ['is done', 201, 0],
  ['has another status', 200, 4],
])('reading all: the badge when it %s', async (_, status, left) => {
  const { does, store, callsTo } = start({ [routes.readAll]: { status, body: { result: true } } });
  await does(actions.setUnreadLikesCount(4));
  await does(actions.allReadRequested());
  expect(callsTo(routes.readAll)[0]).toMatchObject({ query: {}, body: { auth_token: 'T' } });
  expect(unreadLikesCountSelector(store.getState())).toBe(left);
});

it.each([
  ['done', 201, [['This week', 3]]],
  [
    'refused',
    422,
    [
      ['Today', 1],
      ['This week', 3],
    ],
  ],
])('a skip that is %s', async (_, status, left) => {
  const { does, store, shown, callsTo } = start({
    [routes.list]: page(['Today', like(1)], ['This week', like(3)]),
    [routes.skip]: { status, body: { result: status === 201, message: '', error_code: 0 } },
  });
  await does(actions.likesListRequested());
  await does(actions.skipRequest(1));
  expect(callsTo(routes.skip)[0]?.body).toEqual({ target_user_id: '1' });
  expect(shown()).toEqual(left);
  expect(targetUserIdSelector(store.getState())).toBeUndefined();
});
