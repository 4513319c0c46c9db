/*
 * Exercises the filter reducer on its own and then the saga that fetches the masters, with canned
 * replies in a test store. The reducer tests replay action creators over a starting state and look
 * at the resulting sets. The masters tests start the saga, let it settle and read the store, and
 * reach the retry button through the mocked alert.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import * as actions from './actions';
import { SearchFilterOptionsId as Id, type SearchFilterSet } from './records';
import { searchFilterReducer, type SearchFilterState } from './reducer';
import { SearchFilterSaga } from './saga';

// The mock records its arguments, which lets a test press a button by calling its handler.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

/**
 * Folds the actions over the state from left to right, so their order is the order of the member's
 * taps.
 */
const after = (state: Partial<SearchFilterState>, ...steps: actions.SearchFilterAction[]) =>
  steps.reduce(searchFilterReducer, { requesting: false, ...state });

/**
 * Builds a list filter as the reducer stores it: [13, 'Tokyo'] becomes key 13 with isSelected and
 * the name.
 */
const chosen = (...names: [number, string][]) =>
  Object.fromEntries(names.map(([id, name]) => [id, { isSelected: true, name }]));
/**
 * Names the option after its number, so the expected sets show which tap an entry came from.
 */
const choose = (id: Id, option: number, single = false) =>
  actions.saveTempModalFilters(id, option, `#${option}`, single);

describe('choosing in a pop-up', () => {
  // Each row holds a title, the pop-up's set before, the taps and the set expected after them.
  it.each<[string, SearchFilterSet | undefined, actions.SearchFilterAction[], SearchFilterSet | undefined]>([
    [
      'adds options',
      undefined,
      [choose(Id.LivesIn, 13), choose(Id.LivesIn, 1)],
      { [Id.LivesIn]: chosen([1, '#1'], [13, '#13']) },
    ],
    [
      'takes one back',
      { [Id.LivesIn]: chosen([1, '#1'], [13, '#13']) },
      [choose(Id.LivesIn, 1)],
      { [Id.LivesIn]: chosen([13, '#13']) },
    ],
    ['leaves no filter without options', { [Id.LivesIn]: chosen([1, '#1']) }, [choose(Id.LivesIn, 1)], {}],
    [
      'replaces a single choice',
      { [Id.LastLogin]: chosen([1, '#1']) },
      [choose(Id.LastLogin, 2, true)],
      { [Id.LastLogin]: chosen([2, '#2']) },
    ],
    [
      'takes a single choice back',
      { [Id.LastLogin]: chosen([1, '#1']) },
      [choose(Id.LastLogin, 1, true)],
      {},
    ],
    [
      'sets a range',
      undefined,
      [actions.saveTempModalRangeFilters(Id.Age, { from: '20', to: '30' })],
      { [Id.Age]: { from: '20', to: '30' } },
    ],
    [
      'resets one filter',
      { [Id.Age]: { from: '20', to: '30' }, [Id.Height]: { from: '1', to: '2' } },
      [actions.resetSpecificTempModalFilter(Id.Age)],
      { [Id.Height]: { from: '1', to: '2' } },
    ],
    ['resets nothing in no set', undefined, [actions.resetSpecificTempModalFilter(Id.Age)], undefined],
  ])('%s', (_, tempModalFilters, steps, expected) => {
    // toEqual ignores the order of keys, so these rows check the contents of a set and not the
    // order of its options.
    expect(after({ tempModalFilters }, ...steps).tempModalFilters).toEqual(expected);
  });
});

it('keeps what is being edited apart from what is searched for', () => {
  const selectedFilters = { [Id.LivesIn]: chosen([1, 'A']) };
  // Opening goes in two steps, from the search to the screen and on to the pop-up; the second
  // copies what the first has put there.
  const opened = after({ selectedFilters }, actions.setTempSelectedFilters(), actions.setTempModalFilters());
  // Cancelling drops only the pop-up's set, so option 13 never reaches the screen.
  const cancelled = after(opened, choose(Id.LivesIn, 13), actions.clearTempModalFilters());
  expect(cancelled.tempSelectedFilters).toEqual(selectedFilters);

  // Confirming the pop-up changes the screen's set, but the search keeps the old one until it is
  // saved as well.
  const done = after(opened, choose(Id.LivesIn, 13), actions.saveTempSelectedFilters());
  expect(done.selectedFilters).toEqual(selectedFilters);
  expect(after(done, actions.saveSelectedFilters()).selectedFilters).toEqual({
    [Id.LivesIn]: chosen([1, 'A'], [13, '#13']),
  });
});

// Off means that the key is gone, not that isSelected is false, so two flips end in an empty set.
it('switches on and off without a trace', () => {
  const flip = actions.saveTempSelectedToggleFilters(Id.OnlineOrNot);
  const on = after({}, flip);
  expect(on.tempSelectedFilters).toEqual({ [Id.OnlineOrNot]: { isSelected: true } });
  expect(after(on, flip).tempSelectedFilters).toEqual({});
});

// Both stages lose the free word in one action, while the toggle beside it survives.
it('clears the free word everywhere at once, and nothing else', () => {
  const set = { [Id.FreeWriting]: { text: 'cat' }, [Id.OnlineOrNot]: { isSelected: true } };
  const cleared = after(
    { selectedFilters: set, tempSelectedFilters: set },
    actions.clearTempFreeWritingSelectedFilters(),
  );
  const rest = { [Id.OnlineOrNot]: { isSelected: true } };
  expect(cleared).toMatchObject({ selectedFilters: rest, tempSelectedFilters: rest });
  // Lists start again when the set changes, so a set without a free word must stay the very same.
  expect(after(cleared, actions.clearTempFreeWritingSelectedFilters()).selectedFilters).toBe(
    cleared.selectedFilters,
  );
});

describe('the masters', () => {
  const route = 'GET /v1/profile_masters/list_master';
  // Prefectures come in falling order to test the sorting, job is empty, and date_area has options
  // but isn't expected among the filters.
  const masters = [
    {
      key: 'prefecture',
      contents: [
        { id: 13, name: 'Tokyo' },
        { id: 1, name: 'Hokkaido' },
      ],
    },
    { key: 'job', contents: [] },
    { key: 'date_area', contents: [{ id: 1, name: 'Ginza' }] },
  ];
  const reply = { body: { result: true, message: '', masters } };

  // Signs in before the saga runs, unless told not to, and settles so that the first fetch is over
  // when a test looks.
  async function start(replies: Replies, login = true) {
    const service = testStore([], replies);
    if (login) service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
    service.run(SearchFilterSaga);
    await service.settle();
    return service;
  }

  // The mock is shared by the whole module, so calls of an earlier test would spoil the counts and
  // lastCall.
  beforeEach(() => jest.mocked(showAlert).mockClear());

  it('are fetched at the start and stand by filter, in rising order', async () => {
    const { store } = await start({ [route]: reply });
    const { filters } = store.getState().searchFilter;
    expect(Object.values(filters?.[Id.LivesIn] ?? {}).map(({ id }) => id)).toEqual([1, 13]);
    // One master can serve several filters: the hometown offers the same prefectures.
    expect(filters?.[Id.Hometown]).toEqual(filters?.[Id.LivesIn]);
    // A master without contents leaves its filter out rather than giving it an empty list.
    expect(filters?.[Id.Occupation]).toBeUndefined();
    expect(filters).not.toHaveProperty('date_area');
  });

  it('aren’t asked for while nobody is signed in', async () => {
    expect((await start({ [route]: reply }, false)).calls).toEqual([]);
  });

  it.each([
    ['without a connection', undefined, t('netInfo.OfflineDescription')],
    ['when refused', { body: { result: false, message: 'Closed today' } }, 'Closed today'],
  ])('are asked for again by the member %s, while none are held', async (_, failure, text) => {
    // The reply is read anew at each request, so changing this variable decides what the retry
    // gets.
    let answer: typeof reply | typeof failure = failure;
    // The offline row registers no route at all, so its retry fails as well.
    const { store, settle } = await start(failure ? { [route]: () => answer as typeof reply } : {});
    expect(showAlert).toHaveBeenCalledTimes(1);
    const [, message, buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(message).toBe(text);
    answer = reply;
    // Pressing the button dispatches a new request, which the running saga picks up.
    buttons?.[0]?.onPress?.();
    await settle();
    // After a refusal the retry succeeds and the masters arrive with one alert in all; offline
    // there are still none, and a second alert follows.
    expect(Boolean(store.getState().searchFilter.filters)).toBe(Boolean(failure));
    expect(showAlert).toHaveBeenCalledTimes(failure ? 1 : 2);
  });

  // The first fetch succeeds and the second gets a 503; because masters are held, the saga ends
  // without an alert and the old ones stay.
  it('of an earlier run go on serving when they can’t be renewed', async () => {
    let isUp = true;
    const service = await start({ [route]: () => (isUp ? reply : { status: 503, body: '' }) });
    isUp = false;
    const held = service.store.getState().searchFilter.filters;
    service.store.dispatch(actions.filtersFetchRequested());
    await service.settle();
    // Requesting must be false again, or the state would look as if the fetch were still running.
    expect(service.store.getState().searchFilter).toMatchObject({ filters: held, requesting: false });
    expect(showAlert).not.toHaveBeenCalled();
  });
});
