import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchCallableUsersFailed } from '@/features/calls/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import {
  saveSelectedFilters,
  saveTempSelectedToggleFilters,
} from '@/features/matchedUserFilterSetting/actions';
import { SearchFilterOptionsId } from '@/features/matchedUserFilterSetting/records';
import { updateNeedRefreshMatchingList } from '@/features/messages/actions';
import type { MatchListType } from '@/features/messages/lists';
import { messagesSaga } from '@/features/messages/saga';
import { testStore } from '@/store/testStore';
import { conversation, talkService } from '@/testing/talk';

import { MatchingList } from './MatchingList';

const lists: readonly MatchListType[] = ['matching', 'messaging', 'unread', 'unanswered'];
let mockFront: MatchListType = 'messaging';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useScrollToTop: jest.fn(),
  useNavigationState: (select: (state: unknown) => unknown) =>
    select({ routes: [{ key: mockFront }], index: 0 }),
}));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));

beforeEach(() => {
  jest.useFakeTimers();
  mockFront = 'messaging';
});
afterEach(() => jest.useRealTimers());

const some = (...ids: number[]) => ids.map((id) => conversation(id));

/** All lists of the Talk tab, as they stand side by side. */
async function open(service: ReturnType<typeof talkService>) {
  const { store, callsTo } = testStore([messagesSaga], service.replies);
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const talk = () => (
    <Provider store={store}>
      {lists.map((filterType) => (
        <MatchingList key={filterType} route={{ key: filterType, params: { filterType } }} />
      ))}
    </Provider>
  );
  const { rerender } = await render(talk());
  const passes = (ms = 150) => act(() => jest.advanceTimersByTimeAsync(ms));
  await passes();
  let told = 0;
  return {
    store,
    passes,
    list: (type: MatchListType) => screen.getAllByTestId('list')[lists.indexOf(type)]!,
    async turnsTo(front: MatchListType) {
      mockFront = front;
      await rerender(talk());
      await passes();
    },
    /** What was asked for since the last look. */
    asked() {
      const calls = callsTo('GET /v5/users/matchs').slice(told);
      told += calls.length;
      return calls.map(({ query }) =>
        [query.match_type, query.page, query.online_true].filter(Boolean).join(' '),
      );
    },
  };
}

it('asks for each page once, whichever list comes to the front and whatever the filters are', async () => {
  const { asked, turnsTo, store, passes } = await open(
    talkService({ pinned: some(9), messaging: some(8, 7), unread: some(8) }),
  );
  expect(asked()).toEqual(['pinned 1', 'messaging 1']);
  await turnsTo('unread');
  expect(asked()).toEqual(['unread 1']);
  await act(() => {
    store.dispatch(saveTempSelectedToggleFilters(SearchFilterOptionsId.Online));
    store.dispatch(saveSelectedFilters());
  });
  await passes();
  expect(asked()).toEqual(['unread 1 1']);
  await turnsTo('messaging');
  expect(asked()).toEqual(['pinned 1 1', 'messaging 1 1']);
});

it('fetches what the list in front lacks without a sign of it; a pull shows one', async () => {
  const service = talkService({ messaging: some(8, 7) });
  const { store, passes, list, asked } = await open(service);
  service.lists.messaging = some(9, 8, 7);
  await act(() => store.dispatch(updateNeedRefreshMatchingList()));
  expect(list('messaging').props.refreshing).toBe(false);
  await passes();
  expect(screen.getByText('From 9')).toBeTruthy();
  expect(asked().slice(2)).toEqual(['pinned 1', 'messaging 1']);

  await fireEvent(list('messaging'), 'refresh');
  await passes();
  // It lasts until what stands above the rows is known, too.
  expect(list('messaging').props.refreshing).toBe(true);
  await act(() => store.dispatch(fetchCallableUsersFailed()));
  expect(list('messaging').props.refreshing).toBe(false);
});

it('begins anew whenever it comes to the front, without what has left it meanwhile', async () => {
  const service = talkService({ unread: some(9, 8, 7, 6, 5) });
  const { turnsTo, list, passes, asked } = await open(service);
  await turnsTo('unread');
  await fireEvent(list('unread'), 'endReached');
  await passes();
  expect(screen.getByText('From 5')).toBeTruthy();
  service.lists.unread = some(9, 8, 7, 6);
  await turnsTo('messaging');
  asked();
  await turnsTo('unread');
  expect(asked()).toEqual(['unread 1']);
  await fireEvent(list('unread'), 'endReached');
  await passes();
  expect(screen.getByText('From 6')).toBeTruthy();
  expect(screen.queryByText('From 5')).toBeNull();
});

it('says why a list is empty, also while it is looked at again', async () => {
  const { turnsTo } = await open(talkService({}));
  await turnsTo('unread');
  expect(screen.getByText('Nothing unread')).toBeTruthy();
  await turnsTo('messaging');
  await turnsTo('unread');
  expect(screen.getByText('Nothing unread')).toBeTruthy();
});
