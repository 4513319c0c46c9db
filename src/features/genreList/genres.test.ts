import {
  genreDetailRequested,
  refreshGenreDetail,
  tagOpenHistoriesRequested,
} from '@/features/genreDetail/actions';
import { GenreDetailSaga } from '@/features/genreDetail/saga';
import { participantListSelector, pageNumberSelector } from '@/features/genreDetail/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Call, type Replies } from '@/store/testStore';

import { genreListRequested, joinGenreRequested, leaveGenreRequested, resetGenreList } from './actions';
import { GenreListSaga } from './saga';
import { genresSelector, joinRequestingSelector, pickUpGenresSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const genre = (id: number) => ({
  id,
  name: 'Coffee',
  description: '',
  image: '/1.webp',
  pickup: true,
  registered: false,
  sort_order: id,
  male_member_count: 0,
  female_member_count: 1,
  need_points: 3,
});

const user = (id: number) => ({
  profile: {
    user_id: id,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: null,
    height: null,
    prof_job: null,
    online: false,
    opened: false,
  },
  annual_income: null,
});

const users = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => user(from + index));

function start(replies: Replies) {
  const running = testStore([GenreListSaga, GenreDetailSaga], {
    'GET /v1/users/genres': {
      body: { pick_up_genre: [{ genre: genre(1) }], genre: [{ genre: genre(1) }, { genre: genre(2) }] },
    },
    ...replies,
  });
  running.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return running;
}

it('marks a genre in both lists, though the list is fetched meanwhile', async () => {
  const { store, settle } = start({
    'POST /v1/users/genre': { body: { result: true } },
    'DELETE /v1/users/genre': ({ query }: Call) => ({ body: { result: query.genre_id === '1' } }),
  });
  const marks = () =>
    [pickUpGenresSelector, genresSelector].map((selector) =>
      selector(store.getState())?.map(({ registered }) => registered),
    );
  store.dispatch(genreListRequested());
  await settle();
  store.dispatch(joinGenreRequested(1));
  expect(joinRequestingSelector(store.getState())).toBe(true);
  store.dispatch(resetGenreList());
  await settle();
  expect(marks()).toEqual([[true], [true, false]]);
  store.dispatch(joinGenreRequested(2));
  store.dispatch(genreListRequested());
  await settle();
  expect(joinRequestingSelector(store.getState())).toBe(false);
  store.dispatch(leaveGenreRequested(1));
  await settle();
  expect(marks()[0]).toEqual([false]);
});

it('shows the tags anew after a change of which nobody could tell whether it worked', async () => {
  let registered = false;
  let fails = 0;
  const { store, settle } = start({
    'GET /v1/users/genres': () =>
      fails-- > 0
        ? { status: 503, body: {} }
        : { body: { pick_up_genre: [], genre: [{ genre: { ...genre(1), registered } }] } },
    'POST /v1/users/genre': () => {
      registered = true;
      return { status: 504, body: '' };
    },
  });
  store.dispatch(genreListRequested());
  await settle();
  // The line isn't back at once.
  fails = 2;
  jest.useFakeTimers();
  store.dispatch(joinGenreRequested(1));
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(genresSelector(store.getState())?.map((tag) => tag.registered)).toEqual([true]);
});

it('replaces everybody by a fresh first page, also after one that failed', async () => {
  let isDown = false;
  const { store, settle } = start({
    'GET /v1/users/genre': ({ query }: Call) => {
      if (isDown) return { status: 500, body: {} };
      return { body: { users: query.page === '1' ? users(1, 50) : users(51, 2) } };
    },
  });
  const ids = () => participantListSelector(store.getState()).map(({ profile }) => profile.userId);
  for (const action of [genreDetailRequested(1), genreDetailRequested(1)]) {
    store.dispatch(action);
    await settle();
  }
  expect(ids()).toHaveLength(52);
  isDown = true;
  store.dispatch(refreshGenreDetail(1));
  await settle();
  expect(ids()).toHaveLength(52);
  isDown = false;
  store.dispatch(refreshGenreDetail(1));
  await settle();
  expect(ids()).toHaveLength(50);
  expect(pageNumberSelector(store.getState())).toBe(2);
});

it('opens each member once, however many are opened at a time', async () => {
  const route = 'POST /v1/users/tag_open_histories';
  const { store, settle, callsTo } = start({
    'GET /v1/users/genre': { body: { users: users(1, 3) } },
    [route]: ({ body }: Call) => ({
      body: { result: (body as { target_user_id: string }).target_user_id !== '3' },
    }),
  });
  store.dispatch(genreDetailRequested(7));
  await settle();
  for (const userId of [1, 1, 2, 3]) store.dispatch(tagOpenHistoriesRequested(userId, 7));
  await settle();
  expect(callsTo(route)).toHaveLength(3);
  const opened = participantListSelector(store.getState()).map(({ profile }) => profile.opened);
  expect(opened).toEqual([true, true, false]);
});

it('locks nobody again who is paid for while the list is on its way', async () => {
  const opened = new Set<number>();
  let answer: () => void = () => undefined;
  const { store, settle } = start({
    'GET /v1/users/genre': () => {
      const body = {
        users: users(1, 2).map((one) => ({
          profile: { ...one.profile, opened: opened.has(one.profile.user_id) },
          annual_income: null,
        })),
      };
      return opened.size === 0 ? new Promise((resolve) => (answer = () => resolve({ body }))) : { body };
    },
    'POST /v1/users/tag_open_histories': () => {
      opened.add(1);
      return { body: { result: true } };
    },
  });
  const rows = () => participantListSelector(store.getState()).map(({ profile }) => profile.opened);
  store.dispatch(genreDetailRequested(7));
  await settle();
  answer();
  await settle();
  expect(rows()).toEqual([false, false]);
  store.dispatch(refreshGenreDetail(7));
  await settle();
  store.dispatch(tagOpenHistoriesRequested(1, 7));
  await settle();
  answer();
  await settle();
  expect(rows()).toEqual([true, false]);
});
