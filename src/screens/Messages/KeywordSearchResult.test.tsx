import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { messagesSaga } from '@/features/messages/saga';
import { inputSearchKeywordsSelector } from '@/features/messages/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { useAppSelector } from '@/store/hooks';
import { testStore } from '@/store/testStore';
import { hit } from '@/testing/talk';

import { KeywordField } from './KeywordField';
import { KeywordSearchResult } from './KeywordSearchResult';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/components/List/List', () => jest.requireActual('@/testing/wholeList'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const page = { result: true, message: '', loaded_page_index: 1, loaded_page_count: 20, total_count: 2 };

function Search() {
  const keywords = useAppSelector(inputSearchKeywordsSelector);
  return (
    <>
      <KeywordField />
      {keywords.length > 0 && <KeywordSearchResult keywords={keywords} />}
    </>
  );
}

async function search(text: string) {
  const { store, callsTo } = testStore([messagesSaga], {
    'GET /v1/users/search_message': {
      body: { ...page, response: [hit(3, 10, 0), hit(2, 11, 0), hit(1, 10, 0)] },
    },
    'GET /v1/users/count_keyword': {
      body: {
        ...page,
        response: [
          { user_match_id: 10, count: 2 },
          { user_match_id: 11, count: 1 },
        ],
      },
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const { unmount } = await render(
    <Provider store={store}>
      <Search />
    </Provider>,
  );
  const field = screen.getByPlaceholderText('Search messages');
  const keywords = () => inputSearchKeywordsSelector(store.getState());
  await fireEvent.changeText(field, text.slice(0, 1));
  const first = keywords();
  await fireEvent.changeText(field, text);
  const soon = keywords();
  // What is drawn after one pause asks after the next.
  for (let pause = 0; pause < 2; pause += 1) await act(() => jest.advanceTimersByTimeAsync(250));
  return {
    first,
    soon,
    settled: keywords(),
    keywords,
    unmount,
    asked: callsTo('GET /v1/users/search_message'),
  };
}

it('looks for the first letter at once and for the rest when the member pauses, and forgets it afterwards', async () => {
  const { first, soon, settled, keywords, unmount, asked } = await search('a\u3000b  c');
  expect([first, soon, settled]).toEqual([['a'], ['a'], ['a', 'b', '', 'c']]);
  expect(asked.at(-1)?.query.keywords).toBe('a,b,,c');
  await unmount();
  expect(keywords()).toEqual([]);
});

it('leads to the one message that was found, or to the list of several', async () => {
  await search('a');
  await fireEvent.press(screen.getByText('2 messages found'));
  expect(navigateTo).toHaveBeenLastCalledWith(
    'MessageSearchEachUserResult',
    expect.objectContaining({ roomId: '7+10', keywords: ['a'], matchId: 10 }),
  );
  expect(screen.getByText('1')).toBeTruthy();
  await fireEvent.press(screen.getByText('Hit 2'));
  expect(navigateTo).toHaveBeenLastCalledWith('Chat', expect.objectContaining({ roomId: '7+11' }));
  expect(screen.queryByText('1')).toBeNull();
});
