/*
 * Tests the search from the dispatched action to the stored list, with a test store that runs the
 * saga and answers from prepared replies. The later tests call the reducer, the restoring, the
 * halves and the filter conversion directly. Replies come from `page`, which gives members ids by
 * page number, so that an expected list shows at once which page a row came from.
 */
import { http } from '@/api/http';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { saveSelectedFilters, saveTempSelectedToggleFilters } from '@/features/searchFilter/actions';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { resetStore } from '@/workflow/resetStore';
import { testStore, type Call, type Replies } from '@/store/testStore';

import * as actions from './actions';
import { searchFiltersForRequestConverter } from './filterQuery';
import { listHalves } from './halves';
import { restoredSearchResult, searchResultReducer } from './reducer';
import { UsersFetchSaga } from './saga';
import { goldAndVipMenSelector, recommendedWomenSelector, searchResultNumColumnsSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const route = 'GET /v4/users/opp/profiles';

/** A page of members, whose ids begin with the number of the page. */
const page = ({ query }: Pick<Call, 'query'>, count = 3) => ({
  body: {
    profiles: Array.from({ length: count }, (_, index) => ({
      profile: { user_id: Number(query.page) * 100 + index },
    })),
    disp_count: 3,
    sort: Number(query.sort),
    loaded_page_index: Number(query.page),
    next_target: `after ${query.page}`,
  },
});

/**
 * Signs a member in before anything is asked, which is where the token "T" in the queries comes
 * from.
 */
function start(replies: Replies) {
  const service = testStore([UsersFetchSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return {
    ...service,
    // Both readers are functions because the reducer replaces the list at each step; a value read
    // once would stay the old one.
    list: () => recommendedWomenSelector(service.store.getState()),
    ids: () =>
      recommendedWomenSelector(service.store.getState()).profiles.map((rows) =>
        rows.map(({ profile }) => profile.user_id),
      ),
  };
}

it('asks page after page with the place that the service named', async () => {
  const { store, calls, settle, ids, list } = start({
    // Page 2 brings 1 row where `disp_count` is 3, which is what ends the paging.
    [route]: (call) => page(call, call.query.page === '2' ? 1 : 3),
  });
  store.dispatch(actions.recommendedWomenFetchRequested());
  await settle();
  // The first request spells out its defaults, page 1 and an empty target, and the values arrive
  // as text.
  expect(calls[0]?.query).toEqual({ auth_token: 'T', sort: '0', page: '1', next_target: '' });
  expect(list()).toMatchObject({ isFinishedPaging: false, loadingAt: expect.any(Number) });

  store.dispatch(actions.recommendedWomenLoadMoreRequested());
  await settle();
  expect(calls[1]?.query).toMatchObject({ page: '2', next_target: 'after 1' });
  expect(ids()).toEqual([[100, 101, 102], [200]]);
  expect(list()).toMatchObject({ isFinishedPaging: true, isLoadingMore: false });
  // The time belongs to a first page only, and a further page clears it.
  expect(list().loadingAt).toBeUndefined();
});

it('searches with the chosen filters, and each list in its own order', async () => {
  const { store, calls, settle } = start({ [route]: page });
  // The filters are read when a request runs, so they have to be saved before the lists are asked
  // for.
  store.dispatch(saveTempSelectedToggleFilters(Id.OnlineOrNot));
  store.dispatch(saveSelectedFilters());
  store.dispatch(actions.goldAndVipMenFetchRequested());
  store.dispatch(actions.newestRegisteredWomenFetchRequested());
  await settle();
  // Sort 3 is `GoldAndVip` and 2 is `NewestRegistration`. Both calls go through, since a request
  // replaces only those of its own list.
  expect(calls.map(({ query }) => [query.sort, query.online_true])).toEqual([
    ['3', '1'],
    ['2', '1'],
  ]);
  expect(goldAndVipMenSelector(store.getState()).hasFetched).toBe(true);
  expect(recommendedWomenSelector(store.getState()).hasFetched).toBe(false);
});

const idle = { isLoading: false, isLoadingMore: false, refreshing: false };

// Each case names the request that fails; the action before it is the one that gets replaced. Both
// orders are tried, because each request has to put down the flag that the other one raised.
it.each([
  ['a refresh', actions.recommendedWomenLoadMoreRequested, actions.refreshRecommendedWomen],
  ['a further page', actions.refreshRecommendedWomen, actions.recommendedWomenLoadMoreRequested],
])('goes on after %s that replaced another request failed', async (_, first, second) => {
  const { store, settle, list, ids } = start({ [route]: page });
  store.dispatch(actions.recommendedWomenFetchRequested());
  await settle();
  const held = ids();
  store.dispatch(first());
  // The connection breaks between the two dispatches, with no `settle` in between, so the second
  // request comes while the first is still open.
  http.defaults.adapter = () => Promise.reject(new Error('No connection'));
  store.dispatch(second());
  await settle();
  expect(list()).toMatchObject({ ...idle, errorMessage: expect.stringContaining('RecommendedWomenData') });
  // A failure leaves the rows that were there before, for a refresh as well as for a further page.
  expect(ids()).toEqual(held);
});

it('drops what arrives after the member has signed out', async () => {
  // Takes over the promise's `resolve`, so that the test decides when the reply comes.
  let answer = (_: { body: unknown }) => {};
  const { store, settle, list } = start({ [route]: () => new Promise((resolve) => (answer = resolve)) });
  store.dispatch(actions.recommendedWomenFetchRequested());
  // Lets the request reach the route first; until then `answer` is still the empty function, and
  // calling it would do nothing.
  await settle();
  store.dispatch(resetStore());
  answer(page({ query: { page: '1', sort: '0' } }));
  await settle();
  expect(list().profiles).toEqual([]);
});

it('starts every list anew for new filters, with the columns as they were', async () => {
  const { store, settle, ids } = start({ [route]: page });
  store.dispatch(actions.setSearchResultNumColumns(3));
  store.dispatch(actions.recommendedWomenFetchRequested());
  await settle();
  // Sets a place that the clearing must remove, or the check for empty `places` would prove
  // nothing.
  store.dispatch(actions.setResultListPlace('recommendedWomen', 102));
  store.dispatch(actions.clearTempSeachResult());
  expect(ids()).toEqual([]);
  expect(store.getState().searchResult.places).toEqual({});
  expect(searchResultNumColumnsSelector(store.getState())).toBe(3);
});

/**
 * A row without a profile, no row at all, an id that isn't a number, and an age sent as text: each
 * fails `isUserListRow` for another reason.
 */
const unreadable = [{}, null, { profile: { user_id: 'x' } }, { profile: { user_id: 1, age: '30' } }];

it('leaves out rows that can’t be drawn, and goes on behind them', async () => {
  const told = jest.spyOn(console, 'error').mockReturnValue();
  const { store, settle, ids, list } = start({
    [route]: (call) => {
      const { body } = page(call);
      // Four unreadable and three good rows make 7 sent for a `disp_count` of 7, so the list goes
      // on. Counted by the 3 rows that can be drawn, it would end here.
      return { body: { ...body, profiles: [...unreadable, ...body.profiles], disp_count: 7 } };
    },
  });
  store.dispatch(actions.recommendedWomenFetchRequested());
  await settle();
  expect(ids()).toEqual([[100, 101, 102]]);
  expect(list().isFinishedPaging).toBe(false);
  // Each row left out is reported once on the console, which is silenced above.
  expect(told).toHaveBeenCalledTimes(unreadable.length);
});

it('takes from an older version only what it can draw', () => {
  const { searchResult } = start({}).store.getState();
  const member = { profile: { user_id: 5, age: 30 } };
  // One list has proper pages with bad rows in them and keeps its good member; the other has a
  // member where a page should be and falls back to the initial list.
  const restored = restoredSearchResult({
    ...searchResult,
    recommendedWomen: { ...searchResult.recommendedWomen, profiles: [[...unreadable, member]] as never },
    newestLoginWomen: { profiles: [member] } as never,
  });
  expect(restored.recommendedWomen.profiles).toEqual([[member]]);
  expect(restored.newestLoginWomen).toEqual(searchResult.newestLoginWomen);
});

it('is kept as far as the member looks, and whole again once the rest is there', () => {
  const { searchResult } = start({}).store.getState();
  // Four pages of 20 members with the ids 0 to 79, so the member with id 45 is on the third page.
  const pages = [0, 1, 2, 3].map((page) =>
    Array.from({ length: 20 }, (_, row) => ({ profile: { user_id: page * 20 + row } })),
  );
  const kept = (place?: number) => ({
    ...searchResult,
    recommendedWomen: { ...searchResult.recommendedWomen, profiles: pages as never },
    places: { recommendedWomen: place },
  });
  // Without a place the cut starts from nothing and adds pages until there are 30 rows: 20 are too
  // few, 40 are enough, so two pages stay and two go to the rest.
  const { first, rest } = listHalves.cut(kept(), 'recommendedWomen')!;
  expect(first).toMatchObject({ profiles: pages.slice(0, 2), isFinishedPaging: true });
  // Id 45 is at page index 2, and with the page after it all four pages are needed, which leaves
  // nothing to cut off.
  expect(listHalves.cut(kept(45), 'recommendedWomen')).toBeUndefined();
  const movedOn = { ...kept(45), recommendedWomen: first };
  // The first half ends at id 39, so a place at 45 can be shown only once the rest has been read.
  expect(listHalves.needsRest(movedOn, 'recommendedWomen')).toBe(true);

  const whole = listHalves.complete(first, rest);
  expect(whole).toEqual(kept().recommendedWomen);
  // `whole` is no longer marked as cut, so a second completion hands back the same object and
  // doesn't append the pages twice.
  expect(listHalves.complete(whole, rest)).toBe(whole);
  // The refresh begins while the list is still cut, and the rest is joined while it runs. When it
  // fails, the list must come back with all four pages and open for more, not finished as the cut
  // half was.
  const asked = searchResultReducer(
    { ...kept(), recommendedWomen: first },
    actions.refreshRecommendedWomen(),
  );
  const meanwhile = listHalves.complete(asked.recommendedWomen, rest);
  const failed = searchResultReducer(
    { ...kept(), recommendedWomen: meanwhile },
    actions.resultListActions.recommendedWomen.fetchFailed(''),
  );
  expect(failed.recommendedWomen).toMatchObject({ profiles: pages, isFinishedPaging: false });
});

it('waits for nothing after a restart', () => {
  const { store } = start({});
  store.dispatch(actions.recommendedWomenLoadMoreRequested());
  // The state is read right after the dispatch, so it still has the request under way that a
  // restart would find.
  const restored = restoredSearchResult(store.getState().searchResult);
  expect(restored.recommendedWomen).toMatchObject(idle);
});

/**
 * Builds the chosen options of one filter, keyed by their ids.
 */
const chosen = (...ids: number[]) =>
  Object.fromEntries(ids.map((id) => [id, { isSelected: true, name: `#${id}` }]));

// The ids 47, 1 and 13 are expected in rising order. The last case has filters that the search
// doesn't send, so its query stays empty.
it.each([
  [undefined, {}],
  [{ [Id.OnlineOrNot]: { isSelected: true } }, { online_true: 1 }],
  [{ [Id.LivesIn]: chosen(47, 1, 13) }, { user_profile_prof_address_id_in: '1,13,47' }],
  [
    { [Id.Height]: { from: '150', to: '170' }, [Id.Age]: { from: '20', to: '30' } },
    { age_range: '20..30', user_profile_height_in: '150..170' },
  ],
  [{ [Id.FreeWriting]: { text: '' } }, { freeword_cont: '' }],
  [{ [Id.Blood]: chosen(1), [Id.MeetUpDate]: chosen(1) }, {}],
])('searches for %j', (filters, query) => {
  expect(searchFiltersForRequestConverter(filters)).toEqual(query);
});
