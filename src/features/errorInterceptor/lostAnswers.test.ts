/** What members pay for or can do only once, when the service did it and its answer never came. */
import type { Saga } from 'redux-saga';
import type { UnknownAction } from 'redux';

import { boostRequested } from '@/features/boost/actions';
import { BoostSaga } from '@/features/boost/saga';
import { exchangeWithPointsRequested } from '@/features/exchangeOfLikes/actions';
import { ExchangeOfLikesSaga } from '@/features/exchangeOfLikes/saga';
import { tagOpenHistoriesRequested } from '@/features/genreDetail/actions';
import { GenreDetailSaga } from '@/features/genreDetail/saga';
import { joinGenreRequested } from '@/features/genreList/actions';
import { GenreListSaga } from '@/features/genreList/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchPickedUpDataRequested } from '@/features/pickedUpData/actions';
import { PickedUpDataSaga } from '@/features/pickedUpData/saga';
import { fetchSafetyCheckRequest } from '@/features/profileDetail/actions';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import { ProfileDetailSaga } from '@/features/profileDetail/saga';
import { requestProfileMovieRequested } from '@/features/profileMovie/actions';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import { researchUserRequested } from '@/features/research/actions';
import { ResearchSaga } from '@/features/research/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/features/profileDetail/api', () => ({
  ...jest.requireActual('@/features/profileDetail/api'),
  // What the proof needs of a whole profile.
  parseProfileResponse: ({ data }: { data: object }) => ({ userId: 8, ...data }),
}));
jest.mock('@/features/pickedUpData/api', () => ({
  ...jest.requireActual('@/features/pickedUpData/api'),
  parsePickedUpDataResponse: ({ data }: { data: object }) => data,
}));

interface Case {
  saga: Saga;
  action: UnknownAction;
  /** The call whose answer is lost. */
  change: string;
  /** Where the service tells what it holds, and what it says before and afterwards. */
  look: string;
  before: object;
  after: object;
  /** What tells the store that it is done. */
  done: string;
  /** Asked a second time for what is paid for. */
  isRepeated?: boolean;
}

const profile = 'GET /v2/users/8/profile';
const genre = (registered: boolean) => ({
  genre: {
    id: 3,
    name: '',
    description: '',
    image: '',
    pickup: false,
    registered,
    sort_order: 1,
    male_member_count: 0,
    female_member_count: 0,
    need_points: 0,
  },
});
const boost = { start_at: '2026-05-01T10:00:00Z', end_at: '2026-05-01T10:30:00Z', relation_count: 0 };

const cases: Record<string, Case> = {
  'a movie': {
    saga: ProfileMovieSaga,
    action: requestProfileMovieRequested('profile', 5, 8, true),
    change: 'GET /v1/profile_movies/5',
    look: profile,
    before: {
      movies: [
        { id: 5, viewable: false },
        { id: 6, viewable: true },
      ],
    },
    after: { movies: [{ id: 5, viewable: true }] },
    done: 'RequestProfileMovieSucceeded',
  },
  'a locked tag of a member’s': {
    saga: GenreDetailSaga,
    action: tagOpenHistoriesRequested(8, 3),
    change: 'POST /v1/users/tag_open_histories',
    look: profile,
    before: {
      genre: [
        { id: 3, opened: false },
        { id: 4, opened: true },
      ],
    },
    after: { genre: [{ id: 3, opened: true }] },
    done: 'TagOpenHistoriesSucceeded',
  },
  'a tag to show': {
    saga: GenreListSaga,
    action: joinGenreRequested(3),
    change: 'POST /v1/users/genre',
    look: 'GET /v1/users/genres',
    before: { pick_up_genre: [], genre: [genre(false)] },
    after: { pick_up_genre: [], genre: [genre(true)] },
    done: 'JoinGenreSucceeded',
  },
  'a boost': {
    saga: BoostSaga,
    action: boostRequested('super'),
    change: 'POST /v2/users/boosts',
    look: 'GET /v2/users/boosts/status',
    before: { user_impression_boosts: [] },
    after: { user_impression_boosts: [boost] },
    done: 'BoostSuccess',
  },
  'the free research': {
    saga: ResearchSaga,
    action: researchUserRequested(8, true),
    change: 'POST /v1/users/research',
    look: profile,
    before: { isResearchFree: true },
    after: { isResearchFree: false },
    done: 'ResearchUserSuccess',
  },
  'a safety check': {
    saga: ProfileDetailSaga,
    action: fetchSafetyCheckRequest(8, SafetyCheckTerm.SafetyCheckOneMonth),
    change: 'PUT /v1/users/safety_check_infos',
    look: profile,
    before: { safetyCheckReason: null },
    after: { safetyCheckReason: 'safety_check_one_month' },
    done: 'FetchSafetyCheckSuccess',
    isRepeated: true,
  },
  'the insights': {
    saga: PickedUpDataSaga,
    action: fetchPickedUpDataRequested(8),
    change: 'POST /v3/users/scouters',
    look: profile,
    before: { pickedUpdataForFree: false },
    after: { pickedUpdataForFree: true },
    done: 'FetchPickedUpDataSuccess',
    isRepeated: true,
  },
};

beforeEach(() => jest.mocked(showAlert).mockClear());

async function outcomeOf({ saga, action, change, look }: Case, held: object) {
  const answers = [{ status: 504, body: '' }];
  const { store, settle, callsTo, actionTypes } = testStore([saga], {
    [change]: () => answers.pop() ?? { body: { result: true, contents: [], expire_date_at: null } },
    [look]: { body: held },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(action);
  await settle();
  const texts = jest.mocked(showAlert).mock.calls.map(([title, text]) => title ?? text);
  return { texts, calls: callsTo(change).length, types: actionTypes() };
}

describe.each(Object.entries(cases))('%s', (_, one) => {
  it('is there when the service did it', async () => {
    const { texts, calls, types } = await outcomeOf(one, one.after);
    expect(types).toEqual(expect.arrayContaining([one.done]));
    expect(calls).toBe(one.isRepeated ? 2 : 1);
    expect(texts).not.toContainEqual(expect.stringMatching(/again/));
  });

  it('can be asked for again when it didn’t', async () => {
    const { texts, calls, types } = await outcomeOf(one, one.before);
    expect(types).not.toContain(one.done);
    expect(calls).toBe(1);
    expect(texts).toHaveLength(1);
  });
});

it.each([
  ['points for likes', ExchangeOfLikesSaga, exchangeWithPointsRequested(5), 'POST /v1/users/point_exchange'],
  ['a research that costs', ResearchSaga, researchUserRequested(8, false), 'POST /v1/users/research'],
])(
  '%s: an equal one before proves nothing, so the member is told to look first',
  async (_, saga, action, change) => {
    const { store, settle, callsTo, actionTypes } = testStore([saga], {
      [change]: { status: 504, body: '' },
    });
    store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
    store.dispatch(action);
    await settle();
    expect(callsTo(change)).toHaveLength(1);
    expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, expect.stringContaining('your points')]]);
    expect(actionTypes()).toContain('FetchMyProfileRequested');
  },
);
