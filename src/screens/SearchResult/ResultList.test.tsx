/*
 * Runs the result list over a test store with the real sagas and made-up replies, and checks which
 * pages are asked for and what shows. `pages` builds the replies; `open` logs a man in, draws the
 * list and waits until the sagas have settled. A test that changes the store or the screen has to
 * settle again before it looks at the calls. The table at the end needs no screen: it gives the
 * refetch rule states of a chosen age.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { AdvertisementSaga } from '@/features/advertisement/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { KarteView } from '@/features/karte/views';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  clearTempFreeWritingSelectedFilters,
  saveSelectedFilters,
  saveTempFreeWritingSelectedFilters,
  saveTempSelectedToggleFilters,
} from '@/features/searchFilter/actions';
import { SearchFilterOptionsId } from '@/features/searchFilter/records';
import { clearTempSeachResult, refreshRecommendedWomen } from '@/features/searchResult/actions';
import { UsersFetchSaga } from '@/features/searchResult/saga';
import { RouteName } from '@/routes/routeName';
import { testStore, type Replies } from '@/store/testStore';
import { scrollToOffset } from '@/testing/plainList';

import { needToSearchResultFetchRequest } from './refetchRule';
import { ResultList } from './ResultList';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
// The list is drawn without a navigator, which the real hooks need, so focus is fixed at true and
// the scroll hook does nothing. The rest of the module stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useScrollToTop: jest.fn(),
}));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

// Puts a test list in the place of the real one; its `scrollToOffset` is a mock whose calls can be
// checked.
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));

const route = 'GET /v4/users/opp/profiles';
/**
 * Serves both as the viewer's age and as the age that the hidden rows block. The two have to be
 * equal, or those rows would show.
 */
const ownAge = 40;

/** As many members as each page says: those who show, and those who hide from the viewer's age. */
const pages =
  (...counts: [shown: number, hidden: number][]): Replies[string] =>
  ({ query }) => {
    // Pages count from 1, so page 2 reads `counts[1]`. A page beyond the last count is answered
    // with no members.
    const number = Number(query.page);
    const [shown, hidden] = counts[number - 1] ?? [0, 0];
    // Ids are the page times 1000 plus the position, so they don't clash between pages: position 3
    // of page 2 is 2003. Hidden rows start at position 500, which lets a test look for '-500' to
    // see whether one got through.
    const row = (id: number, blacklist_ages?: number[]) => ({
      profile: {
        user_id: number * 1000 + id,
        age: 30,
        prof_address: `Place ${number}-${id}`,
        blacklist_ages,
      },
    });
    // `disp_count` includes those who hide, so [4, 6] says 10 although 4 show. With two counts,
    // page 1 has 'more' as its next target and page 2 hasn't.
    return {
      body: {
        profiles: [
          ...Array.from({ length: shown }, (_, id) => row(id)),
          ...Array.from({ length: hidden }, (_, id) => row(500 + id, [ownAge])),
        ],
        disp_count: shown + hidden,
        sort: 0,
        loaded_page_index: number,
        next_target: number < counts.length ? 'more' : '',
      },
    };
  };

/**
 * Takes the store from outside, so that a test can draw the list a second time over the same
 * state.
 */
const show = (store: ReturnType<typeof testStore>['store']) =>
  render(
    <Provider store={store}>
      <ResultList
        listKey="recommendedWomen"
        route={RouteName.SearchResultWomanRecommended}
        gender={Gender.Woman}
        view={KarteView.searchListByRecommend}
      />
    </Provider>,
  );

/**
 * Login and profile go into the store before the list is drawn, so the first reply already meets
 * the viewer's age. After the settling, the first page and those fetched on by themselves have
 * been dealt with.
 */
async function open(reply: Replies[string]) {
  const service = testStore([UsersFetchSaga, AdvertisementSaga], { [route]: reply });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ age: ownAge, gender: Gender.Man } as MyProfile));
  await show(service.store);
  const settle = () => act(service.settle);
  await settle();
  return {
    ...service,
    settle,
    // Counts anew at each call, so it can be used before and after a step. The pages are strings,
    // as they stand in the query.
    asked: () => service.callsTo(route).map(({ query }) => query.page),
    // Settles only after the last event: with `times` at 2, the end is reached again before the
    // test has waited for the first answer.
    async scrollToEnd(times = 1) {
      for (let time = 0; time < times; time += 1) {
        await fireEvent(screen.getByTestId('list'), 'endReached');
      }
      await settle();
    },
  };
}

it('goes on at the end, also when few have come', async () => {
  const { asked, scrollToEnd } = await open(pages([9, 0], [5, 0]));
  await scrollToEnd();
  expect(asked()).toEqual(['1', '2']);
});

it('asks anew where a list is older than its filters, as after a run that ended right after a search', async () => {
  const { store, settle, asked } = await open(pages([9, 0]));
  // The store outlives the list, so the next one finds the loaded page in it, by then older than
  // the filters saved in between.
  await screen.unmount();
  store.dispatch(saveTempFreeWritingSelectedFilters('coffee'));
  store.dispatch(saveSelectedFilters());
  await show(store);
  await settle();
  expect(asked()).toEqual(['1', '1']);
});

it('asks for a page only once, however often the end is reached', async () => {
  const { asked, scrollToEnd } = await open(pages([10, 0], [10, 0]));
  await scrollToEnd(2);
  expect(asked()).toEqual(['1', '2']);
});

it('leaves the member where they are when a further page comes, and begins anew at the top', async () => {
  const { store, settle, scrollToEnd } = await open(pages([10, 0], [10, 0]));
  // Forgets the jump made for the first page, so that the check below sees only what the second
  // page causes.
  scrollToOffset.mockClear();
  await scrollToEnd();
  expect(screen.getAllByText(/Place/)).toHaveLength(20);
  expect(scrollToOffset).not.toHaveBeenCalled();
  // Beginning anew leaves one page in place of two, so 20 members become 10, and here the jump to
  // the top is expected.
  await act(() => store.dispatch(refreshRecommendedWomen()));
  await settle();
  expect(screen.getAllByText(/Place/)).toHaveLength(10);
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 0, animated: false });
});

it('fetches on by itself until enough members show, without those who hide from the viewer', async () => {
  // Each page shows 4 of its 10. Two pages make 8, which is still too few; the third makes 12, so
  // the fourth isn't asked for.
  const { asked } = await open(pages([4, 6], [4, 6], [4, 6], [4, 6]));
  expect(asked()).toEqual(['1', '2', '3']);
  expect(screen.getAllByText(/Place/)).toHaveLength(12);
  expect(screen.queryByText(/-500/)).toBeNull();
});

it('lets the member decide about a page that failed', async () => {
  // The type also allows a plain reply object, so the cast is needed before the result can be
  // called as a function.
  const first = pages([4, 6], [10, 0]) as (call: { query: Record<string, string> }) => { body: unknown };
  let isUp = false;
  const { asked, settle } = await open((call) =>
    call.query.page === '1' || isUp ? first(call) : { status: 503, body: '' },
  );
  // Four members are too few, yet the failed page 2 isn't asked for again by itself. Only the
  // press does that, and then 4 and 10 make 14.
  expect(asked()).toEqual(['1', '2']);
  isUp = true;
  await fireEvent.press(screen.getByRole('button', { name: /More members couldn’t be loaded/ }));
  await settle();
  expect(screen.getAllByText(/Place/)).toHaveLength(14);
});

it('offers to try again when nothing could be loaded', async () => {
  let isUp = false;
  const { settle } = await open((call) =>
    isUp ? (pages([3, 0]) as never as (call: unknown) => { body: unknown })(call) : { status: 503, body: '' },
  );
  isUp = true;
  await fireEvent.press(screen.getByText('Try again'));
  await settle();
  expect(screen.getAllByText(/Place/)).toHaveLength(3);
});

it.each([
  ['nobody was found', pages([0, 0])],
  ['nothing could be loaded', { status: 503, body: '' }],
  ['the members were there', pages([3, 0])],
])('searches again with the same filters after %s', async (_, reply) => {
  const { store, settle, asked } = await open(reply);
  // Only the results are cleared and the filters stay, so the second '1' has to come from the
  // clearing itself, whatever the first search brought.
  await act(() => store.dispatch(clearTempSeachResult()));
  await settle();
  expect(asked()).toEqual(['1', '1']);
});

it('starts anew with new filters', async () => {
  const { store, settle, callsTo } = await open(pages([10, 0]));
  // One act holds all three changes, and a single further request is expected from them, with the
  // new filter already in it.
  await act(() => {
    store.dispatch(clearTempSeachResult());
    store.dispatch(saveTempSelectedToggleFilters(SearchFilterOptionsId.OnlineOrNot));
    store.dispatch(saveSelectedFilters());
  });
  await settle();
  expect(callsTo(route).map(({ query }) => query.online_true)).toEqual([undefined, '1']);
});

it('follows a free word that is taken out of the filters without a search', async () => {
  const { store, settle, callsTo } = await open(pages([10, 0]));
  await act(() => {
    store.dispatch(saveTempFreeWritingSelectedFilters('cafe'));
    store.dispatch(saveSelectedFilters());
  });
  await settle();
  // Neither a clearing of the results nor a save goes with it, so the third request has to follow
  // from the change of the free word alone.
  await act(() => store.dispatch(clearTempFreeWritingSelectedFilters()));
  await settle();
  expect(callsTo(route).map(({ query }) => query.freeword_cont)).toEqual([undefined, 'cafe', undefined]);
});

const hour = 3_600_000;

// The hours lie close to the limits on both sides: about one hour for a charging member's women,
// about a day for women without that plan. The list of men is old by 1.02 hours, and one without a
// loading time isn't taken as old.
it.each([
  ['recommendedWomen', { normalChargingMember: true }, 0.98, false],
  ['recommendedWomen', { normalChargingMember: true }, 1.02, true],
  ['recommendedWomen', {}, 23, false],
  ['recommendedWomen', {}, 25, true],
  ['recommendedMen', {}, 1.02, true],
  ['recommendedMen', {}, undefined, false],
] as const)('%s for %j, %s hours old: fetch again? %s', (key, profile, hours, expected) => {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess(profile as MyProfile));
  const state = store.getState();
  // Holds one member, so that the answer depends on the age of the list and not on its being
  // empty.
  const list = { ...state.searchResult[key], profiles: [[{ profile: { user_id: 1 } }]] };
  const loadingAt = hours === undefined ? undefined : Date.now() - hours * hour;
  const searchResult = { ...state.searchResult, [key]: { ...list, loadingAt } } as typeof state.searchResult;
  expect(needToSearchResultFetchRequest({ ...state, searchResult }, key)).toBe(expected);
});
