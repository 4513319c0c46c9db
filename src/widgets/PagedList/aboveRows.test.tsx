import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { useRoom } from '@/components/List/steady';
import { Text } from '@/components/Text/Text';
import { testStore } from '@/store/testStore';

import { PagedList } from './PagedList';

jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const Strip = ({ isThere }: { isThere: boolean }) => (useRoom(isThere) ? <Text>Strip</Text> : null);

const nothingYet = { rows: [] as string[], isComing: true, isThere: false, refreshing: false };

/** A list on a screen that the member can leave. */
async function open(first: Partial<typeof nothingYet> = {}) {
  const { store } = testStore([]);
  const listeners = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  let now = { ...nothingYet, ...first };
  const view = () => (
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <PagedList
          rows={now.rows}
          paging={{ isFinishedPaging: now.rows.length > 0, refreshing: now.refreshing }}
          onNextPage={() => undefined}
          keyExtractor={String}
          renderItem={({ item }) => <Text>{item}</Text>}
          ListHeaderComponent={<Strip isThere={now.isThere} />}
          isHeaderComing={() => now.isComing}
          empty={{ title: 'Nobody' }}
        />
      </NavigationContext>
    </Provider>
  );
  const { rerender } = await render(view());
  return {
    async becomes(news: Partial<typeof now>) {
      now = { ...now, ...news };
      await rerender(view());
    },
    async leavesAndComesBack() {
      for (isFocused of [false, true]) await act(() => listeners.forEach((tell) => tell()));
    },
    scrollsTo: (y: number) =>
      fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y } } }),
  };
}

const rows = ['Aoi'];
const texts = () => screen.queryAllByText(/./).map((text) => text.props.children as string);
const passes = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('shows rows together with what comes above them', async () => {
  const { becomes } = await open();
  await becomes({ rows });
  expect(texts()).toEqual([]);
  await becomes({ isComing: false, isThere: true });
  expect(texts()).toEqual(['Strip', 'Aoi']);
  // Also when the member has asked for both anew.
  await becomes({ refreshing: true, isComing: true });
  await becomes({ refreshing: false });
  expect(screen.getByTestId('list').props.refreshing).toBe(true);
  await becomes({ isComing: false, isThere: false });
  expect(texts()).toEqual(['Aoi']);
  expect(screen.getByTestId('list').props.refreshing).toBe(false);
});

it('doesn’t wait for long, and then nothing moves the rows until the member comes back to them', async () => {
  const { becomes, leavesAndComesBack } = await open();
  await becomes({ rows });
  await passes(1100);
  expect(texts()).toEqual(['Aoi']);
  await becomes({ isComing: false, isThere: true });
  expect(texts()).toEqual(['Aoi']);
  await leavesAndComesBack();
  expect(texts()).toEqual(['Strip', 'Aoi']);
  await becomes({ isThere: false });
  expect(texts()).toEqual(['Strip', 'Aoi']);
});

it('shows rows that are held at once, and leaves a place further down as it was', async () => {
  const { becomes, leavesAndComesBack, scrollsTo } = await open({ rows });
  expect(texts()).toEqual(['Aoi']);
  await scrollsTo(500);
  await becomes({ isComing: false, isThere: true });
  await leavesAndComesBack();
  expect(texts()).toEqual(['Aoi']);
  await scrollsTo(0);
  expect(texts()).toEqual(['Aoi']);
  await leavesAndComesBack();
  expect(texts()).toEqual(['Strip', 'Aoi']);
});
