import type { Replies } from '@/store/testStore';
import { hit } from '@/testing/talk';
import { heard, startTalk } from '@/testing/talkWorkflow';

import * as actions from './actions';
import { countKeywordSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('a search for keywords', () => {
  const pages = [
    [hit(50, 10), hit(48, 11), hit(49, 10)],
    [hit(47, 10, 0), hit(46, 12), hit(45, 13)],
    [hit(44, 14)],
  ];
  const search: Replies = {
    'GET /v1/users/search_message': ({ query }) => ({
      body: { result: true, message: '', response: pages[Number(query.page) - 1], loaded_page_count: 3 },
    }),
    'GET /v1/users/count_keyword': ({ query }) => ({
      body: {
        result: true,
        message: '',
        response: [{ user_match_id: Number(query.page), count: 5 }],
        loaded_page_index: Number(query.page),
        loaded_page_count: 20,
        total_count: query.keywords === 'a' ? 45 : 40,
      },
    }),
  };
  const ask = (keywords: string[]) => actions.refreshMessageList({ filterType: 'freeWord', keywords });

  it('reaches the last page, with one row for each match, unread when any of its messages is', async () => {
    const { does, set, ids, callsTo } = startTalk({}, search);
    await does(ask(['a', 'b']));
    expect(ids('freeWord')).toEqual([10, 11]);
    while (!set('freeWord').isFinishedPaging) {
      await does(actions.fetchMessagesRequested({ filterType: 'freeWord', keywords: ['a', 'b'] }));
    }
    expect(ids('freeWord')).toEqual([10, 11, 12, 13, 14]);
    expect(set('freeWord').messages[0]?.match).toMatchObject({
      room_id: '7+10',
      message: 'Hit 50',
      unread_count: 1,
    });
    expect(callsTo('GET /v1/users/search_message').map(({ query }) => query.page)).toEqual(['1', '2', '3']);
    expect(callsTo('GET /v1/users/search_message')[0]?.query.keywords).toBe('a,b');
  });

  it('goes on showing the message that was found when the partner writes, or the member answers', async () => {
    const { does, set } = startTalk({}, search);
    await does(ask(['a', 'b']));
    await does(heard(11), actions.updateLatestMessageRequest('7+11', 'Hello', 'text'));
    expect(
      set('freeWord').messages.map(({ match }) => [match.id, match.message, match.unread_count]),
    ).toEqual([
      [10, 'Hit 50', 0],
      [11, 'Hit 48', 1],
    ]);
  });

  it('counts from the first page for other keywords', async () => {
    const { does, store, callsTo } = startTalk({}, search);
    await does(actions.countKeywordRequested(['a']));
    expect(countKeywordSelector(store.getState())).toEqual({ a: { 1: 5, 2: 5, 3: 5 } });
    await does(actions.countKeywordRequested(['a', 'b']));
    expect(countKeywordSelector(store.getState())).toEqual({ 'a,b': { 1: 5, 2: 5 } });
    expect(callsTo('GET /v1/users/count_keyword').map(({ query }) => query.page)).toEqual([
      ...'123',
      ...'12',
    ]);
  });

  it('lists every message of one match, newest first', async () => {
    const { does, store } = startTalk({}, search);
    await does(actions.fetchEachUserMessagesRequested({ keywords: ['a'], matchId: '10', refresh: true }));
    await does(actions.fetchEachUserMessagesRequested({ keywords: ['a'], matchId: '10' }));
    expect(store.getState().messages.eachUser.messages.map((row) => row.message_id)).toEqual([
      50, 49, 48, 47, 46, 45,
    ]);
  });
});
