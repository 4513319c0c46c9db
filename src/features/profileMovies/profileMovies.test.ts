import { operateBlockSucceeded, Operator } from '@/features/block/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { requestProfileMovieRequested, resetProfileMovieState } from '@/features/profileMovie/actions';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import { profileMovieSelector } from '@/features/profileMovie/selectors';
import { testStore, type Call, type Replies } from '@/store/testStore';

import { profileMovieGalleryFetchRequested } from './actions';
import { ProfileMovieGallerySaga } from './saga';
import { isFinishedPagingSelector, pageNumberSelector, profileMoviesSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const item = (id: number) => ({
  profile: {
    user_id: 8,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: 'Tokyo',
    height: null,
    prof_job: null,
    online: true,
  },
  incomming_relation: false,
  incomming_relation_at: null,
  incomming_relation_message: null,
  room_id: null,
  relation_point: 2,
  id,
  approvable_status: 'accepted',
  viewable: false,
  already_viewed: false,
  can_watch_movies_for_free: false,
  movie: {
    ...Object.fromEntries(
      ['value', 'was_accepted', 'was_rejected', 'was_reserve', 'before'].flatMap((name) => [
        [name, `/${id}`],
        [`${name}_thumbnail`, ''],
      ]),
    ),
    status: 'accepted',
    rejected_reason: null,
    reserve_reason: null,
    confirmed_at: null,
  },
});

const gallery = (count: number, items: unknown[]) => ({
  body: { profile_movies: items, loaded_page_index: 1, loaded_page_count: count },
});

function start(replies: Replies) {
  const running = testStore([ProfileMovieGallerySaga, ProfileMovieSaga], replies);
  running.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return {
    ...running,
    async fetchPage() {
      running.store.dispatch(profileMovieGalleryFetchRequested());
      running.store.dispatch(profileMovieGalleryFetchRequested());
      await new Promise((resolve) => setTimeout(resolve, 130));
      await running.settle();
    },
  };
}

it('goes on to the next page although a movie of the first was unreadable', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const route = 'GET /v1/profile_movies';
  const { store, fetchPage, callsTo } = start({
    [route]: ({ query }: Call) =>
      query.page === '1'
        ? gallery(3, [item(1), item(2), { ...item(3), movie: null }])
        : gallery(3, [item(4)]),
  });
  await fetchPage();
  expect(pageNumberSelector(store.getState())).toBe(2);
  expect(isFinishedPagingSelector(store.getState())).toBe(false);
  await fetchPage();
  expect(callsTo(route)).toHaveLength(2);
  expect(profileMoviesSelector(store.getState()).map((page) => page.map(({ id }) => id))).toEqual([
    [1, 2],
    [4],
  ]);
  expect(isFinishedPagingSelector(store.getState())).toBe(true);
  complaints.mockRestore();
});

it('asks again for a page that is older than a block', async () => {
  const route = 'GET /v1/profile_movies';
  const pages = [new Promise<never>(() => {}), gallery(20, [item(2)])];
  const { store, fetchPage, callsTo, settle } = start({ [route]: () => pages.shift()! });
  await fetchPage();
  store.dispatch(operateBlockSucceeded(Operator.Block, 9));
  await settle();
  expect(callsTo(route)).toHaveLength(2);
  expect(profileMoviesSelector(store.getState())[0]?.map(({ id }) => id)).toEqual([2]);
});

it.each([
  ['unlocks it in the gallery', 'gallery', true, { succeeded: true }, true],
  ['unlocks it there from a profile, too', 'profile', true, { succeeded: true }, true],
  ['says so when it was refused', 'gallery', false, { succeeded: false }, false],
] as const)('asking for a movie %s', async (_, viewType, result, outcome, viewable) => {
  const { store, fetchPage, settle, callsTo } = start({
    'GET /v1/profile_movies': gallery(20, [item(1)]),
    'GET /v1/profile_movies/1': { body: { result } },
  });
  await fetchPage();
  store.dispatch(requestProfileMovieRequested(viewType, 1, 5, true));
  store.dispatch(requestProfileMovieRequested(viewType, 1, 5, true));
  await settle();
  expect(callsTo('GET /v1/profile_movies/1')).toHaveLength(1);
  expect(profileMovieSelector(store.getState())).toMatchObject({ id: 1, isRequesting: false, ...outcome });
  expect(profileMoviesSelector(store.getState())[0]?.[0]?.viewable).toBe(viewable);
  store.dispatch(resetProfileMovieState());
  expect(profileMovieSelector(store.getState()).succeeded).toBeUndefined();
});
