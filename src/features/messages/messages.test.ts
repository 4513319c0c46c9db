import {
  fetchChatMessagesFailed,
  fetchChatMessagesSucceeded,
  readYellowCardsRequested,
} from '@/features/chat/actions';
import { chatSaga } from '@/features/chat/saga';
import {
  saveSelectedFilters,
  saveTempSelectedToggleFilters,
} from '@/features/matchedUserFilterSetting/actions';
import { SearchFilterOptionsId } from '@/features/matchedUserFilterSetting/records';
import { profileSelector } from '@/features/profileDetail/selectors';
import { conversation, talkService } from '@/testing/talk';
import { heard, startTalk } from '@/testing/talkWorkflow';

import * as actions from './actions';
import type { MessageFilterType } from './lists';
import { unreadMessageCountSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const some = (...ids: number[]) => ids.map((id) => conversation(id));
const yes = { body: { result: true, message: '' } };
const no = { body: { result: false, message: 'Not now', error_code: 1 } };

const refresh = (filterType: MessageFilterType, reason?: actions.RefreshReason) =>
  actions.refreshMessageList({ filterType, reason });
const next = (filterType: MessageFilterType) => actions.fetchMessagesRequested({ filterType });

it('asks for the pinned conversations, then for one page of the others, with the applied filters', async () => {
  const { does, calls, asked, pinned, ids } = startTalk({
    pinned: some(90, 80, 70, 60),
    messaging: some(9, 8, 7, 6),
  });
  await does(
    saveTempSelectedToggleFilters(SearchFilterOptionsId.Online),
    saveSelectedFilters(),
    refresh('matching'),
    refresh('messaging', 'filters'),
  );
  expect(asked()).toEqual(['pinned 1', 'pinned 2', 'messaging 1']);
  expect(calls.map(({ query }) => [query.online_true, query.undisplay_pinned])).toEqual([
    ['1', undefined],
    ['1', undefined],
    ['1', '1'],
  ]);
  expect(pinned()).toEqual([90, 80, 70, 60]);
  expect(ids('messaging')).toEqual([9, 8, 7]);

  await does(next('messaging'));
  expect(asked().slice(3)).toEqual(['messaging 2']);
  expect(ids('messaging')).toEqual([9, 8, 7, 6]);
});

it('misses nobody and doubles nobody after one was hidden and one pinned', async () => {
  const { does, lists, ids, pinned, set } = startTalk(
    { messaging: some(9, 8, 7, 6, 5, 4, 3) },
    { 'POST /v2/users/outcomming/displays': yes, 'POST /v1/users/matchs/update_pinned': yes },
  );
  await does(refresh('messaging'));
  lists.messaging = some(9, 7, 6, 5, 4, 3);
  await does(actions.hideUserRequested({ targetUserIds: [8] }));
  lists.messaging = some(9, 6, 5, 4, 3);
  await does(actions.updatePinnedRequested({ roomId: '7+7', enabled: true }));
  expect(pinned()).toEqual([7]);
  while (!set('messaging').isFinishedPaging) await does(next('messaging'));
  expect(ids('messaging')).toEqual([9, 6, 5, 4, 3]);
});

it('misses nobody after new matches were written to, or unread conversations read, whose rows stay', async () => {
  const all = [9, 8, 7, 6, 5, 4, 3, 2, 1];
  const { does, lists, ids, set } = startTalk({ matching: some(...all), unread: some(...all) });
  for (const [type, end] of [
    ['matching', (id: number) => actions.updateLatestMessageRequest(`7+${id}`, 'Hi', 'text')],
    ['unread', (id: number) => actions.readMessageSucceeded({ roomId: `7+${id}` })],
  ] as const) {
    await does(refresh(type));
    await does(next(type));
    lists[type] = some(6, 5, 4, 3, 2, 1);
    await does(...[9, 8, 7].map((id) => end(id)));
    expect(ids(type)).toHaveLength(6);
    while (!set(type).isFinishedPaging) await does(next(type));
    expect(ids(type).toSorted((one, other) => other - one)).toEqual(all);
  }
});

it('moves a room back that the service refuses to pin, to where its time belongs in any zone', async () => {
  const lists = { messaging: some(9, 7), pinned: some(8) };
  // Written by the client in another zone: compared as a text, it would be the oldest.
  lists.messaging[0]!.match.last_updated_at = '2026-01-01T09:09:00+09:00';
  const { does, ids, pinned } = startTalk(lists, { 'POST /v1/users/matchs/update_pinned': no });
  await does(refresh('messaging'));
  for (const [roomId, enabled] of [
    ['7+9', true],
    ['7+8', false],
  ] as const) {
    const request = does(actions.updatePinnedRequested({ roomId, enabled }));
    expect(enabled ? pinned() : ids('messaging')).toEqual([9, 8, ...(enabled ? [] : [7])]);
    await request;
    expect([pinned(), ids('messaging')]).toEqual([[8], [9, 7]]);
  }
});

it('releases a room at the service once it is pinned there, however slow that is', async () => {
  const route = 'POST /v1/users/matchs/update_pinned';
  let arrive = (_: typeof yes) => {};
  const first = new Promise<typeof yes>((resolve) => (arrive = resolve));
  const { does, callsTo } = startTalk({}, { [route]: first });
  const change = (enabled: boolean) => actions.updatePinnedRequested({ roomId: '7+7', enabled });
  await does(change(true), change(false));
  expect(callsTo(route)).toHaveLength(1);
  arrive(yes);
  await does();
  expect(callsTo(route).map(({ body }) => body)).toMatchObject([{ enabled: 1 }, { enabled: 0 }]);
});

it('keeps a room where it was put last, until the service has answered all changes', async () => {
  const outcomes = [yes, yes, no];
  let answer = () => {};
  const { does, lists, ids, pinned, set } = startTalk(
    { messaging: some(9, 8) },
    {
      'POST /v1/users/matchs/update_pinned': () =>
        new Promise((resolve) => {
          answer = () => resolve(outcomes.shift()!);
        }),
    },
  );
  await does(refresh('messaging'));
  const change = (enabled: boolean) => actions.updatePinnedRequested({ roomId: '7+8', enabled });
  await does(change(true), refresh('messaging'));
  // The list has come, and doesn't know of it yet.
  answer();
  await does();
  expect([pinned(), ids('messaging')]).toEqual([[8], [9]]);
  Object.assign(lists, { messaging: some(9), pinned: some(8) });

  await does(change(false), change(true));
  expect(pinned()).toEqual([8]);
  answer();
  await does();
  expect(pinned()).toEqual([8]);
  answer();
  await does();
  // It was released, and couldn't be pinned again.
  expect([pinned(), ids('messaging'), set('messaging').needRefresh]).toEqual([[], [9, 8], false]);
});

it('tells of new matches until a visit finds none', async () => {
  const { does, store } = startTalk(
    {},
    {
      'GET /v5/users/matchs': ({ query }) => ({
        body: { result: true, message: '', matchs: [], loaded_page_count: 3, ...news[query.match_type!] },
      }),
    },
  );
  let news: Record<string, object> = { matching: { has_new_match: true } };
  const hasNews = () => store.getState().messages.hasNewMatch;
  await does(refresh('matching', 'entry'));
  expect(hasNews()).toBe(true);
  await does(refresh('unread', 'entry'));
  expect(hasNews()).toBe(true);
  news = { unread: { has_new_match: false } };
  await does(refresh('unread', 'news'));
  expect(hasNews()).toBe(true);
  await does(refresh('unread', 'entry'));
  expect(hasNews()).toBe(false);
});

it('can be asked again after the first page failed', async () => {
  let isDown = true;
  const working = talkService({ messaging: some(9) }).replies['GET /v5/users/matchs'];
  const { does, set, ids } = startTalk(
    {},
    { 'GET /v5/users/matchs': (call) => (isDown ? { status: 503, body: {} } : working(call)) },
  );
  await does(refresh('messaging'));
  expect(set('messaging')).toMatchObject({ requesting: false, refreshing: false, failed: true });
  isDown = false;
  await does(next('messaging'));
  expect(ids('messaging')).toEqual([9]);
});

it('begins at its first page when it is entered, also while that can’t be had', async () => {
  let isDown = false;
  const working = talkService({ messaging: some(9, 8, 7, 6, 5, 4, 3) }).replies['GET /v5/users/matchs'];
  const { does, set, ids, store } = startTalk(
    {},
    { 'GET /v5/users/matchs': (call) => (isDown ? { status: 503, body: {} } : working(call)) },
  );
  await does(refresh('messaging'));
  while (!set('messaging').isFinishedPaging) await does(next('messaging'));
  isDown = true;
  store.dispatch(refresh('messaging', 'entry'));
  expect(ids('messaging')).toEqual([9, 8, 7]);
  await does();
  isDown = false;
  await does(next('messaging'));
  expect(ids('messaging')).toEqual([9, 8, 7, 6, 5, 4]);
});

it('drops a reply for a list that the member has left', async () => {
  let answer = (_: { body: unknown }) => {};
  const found = new Promise<{ body: unknown }>((resolve) => (answer = resolve));
  const { does, ids } = startTalk({ messaging: some(9, 8) }, { 'GET /v1/users/search_message': found });
  await does(actions.refreshMessageList({ filterType: 'freeWord', keywords: ['a'] }));
  await does(actions.inputMessageSearchKeywords([]), refresh('messaging'));
  answer({ body: { result: true, message: '', response: [], loaded_page_count: 20 } });
  await does();
  expect([ids('messaging'), ids('freeWord')]).toEqual([[9, 8], []]);
});

describe('a message that the service tells of', () => {
  it('moves its row to the top of its group and leaves every other row as it was', async () => {
    const { does, set, ids, pinned } = startTalk({ messaging: some(9, 8, 7), pinned: some(6, 5) });
    await does(refresh('messaging'));
    const [nine] = set('messaging').messages;
    await does(heard(7), heard(5), heard(8, { fromID: 1 }));
    expect([pinned(), ids('messaging')]).toEqual([
      [5, 6],
      [7, 9, 8],
    ]);
    expect(set('messaging').messages[0]?.match).toMatchObject({ message: 'Hello', unread_count: 1 });
    expect(set('messaging').messages[1]).toBe(nine);
    expect(set('messaging').needRefresh).toBe(false);
  });

  it('fetches a conversation that isn’t loaded yet, and leaves the older ones in their place', async () => {
    const { does, lists, set, ids } = startTalk({ messaging: some(9, 8, 7, 6, 5, 4) });
    await does(refresh('messaging'));
    await does(next('messaging'));
    const held = set('messaging').messages;
    await does(heard(2));
    expect(set('messaging').needRefresh).toBe(true);
    lists.messaging = [
      conversation(2, { last_updated_at: '2026-01-02T09:00:00+09:00' }),
      ...some(9, 8, 7, 6, 5, 4),
    ];
    await does(refresh('messaging', 'news'));
    expect(ids('messaging')).toEqual([2, 9, 8, 7, 6, 5, 4]);
    expect(set('messaging').messages.slice(1)).toEqual(held);
    expect(set('messaging').messages[1]).toBe(held[0]);
    // After a long time away nobody knows what lies between the newest page and the old rows.
    lists.messaging = some(99, 98, 97, 96, 9);
    await does(refresh('messaging', 'news'));
    expect(ids('messaging')).toEqual([99, 98, 97]);
  });

  it('isn’t lost to a page that was on its way', async () => {
    const { does, store, set } = startTalk({ messaging: some(9, 8) });
    await does(refresh('messaging'));
    store.dispatch(refresh('messaging'));
    store.dispatch(heard(8));
    await does();
    expect(set('messaging').needRefresh).toBe(true);
  });

  it.each([
    ['a missed call', { content: null, message_type: 'voice_call' }, null, false],
    ['a gift, whose text only the service knows', { content: null, message_type: 'gift' }, 'From 9', true],
  ] as const)('shows %s', async (_, fields, message, needRefresh) => {
    const { does, set } = startTalk({ messaging: some(9) });
    await does(refresh('messaging'), heard(9, fields));
    await does(refresh('messaging'));
    await does(heard(9, fields));
    expect(set('messaging')).toMatchObject({ needRefresh });
    expect(set('messaging').messages[0]?.match).toMatchObject({ message, message_type: fields.message_type });
  });
});

it('counts the unread messages anew after each reading, also one that failed', async () => {
  const count = { result: true, message: '', unread_message_count: 4 };
  const { does, store, set } = startTalk(
    { messaging: [conversation(9, { unread_count: 2 })] },
    { 'GET /v1/users/unread_message_count': { body: count } },
  );
  await does(refresh('messaging'));
  await does(actions.readMessageRequested({ roomId: '7+9' }));
  expect(unreadMessageCountSelector(store.getState())).toBe(4);
  expect(set('messaging').messages[0]?.match.unread_count).toBe(2);
  await does(actions.markMessageAsReadRequested('7+9'));
  expect(set('messaging').messages[0]?.match.unread_count).toBe(0);
});

it('gives a room its unread mark back when its messages don’t come', async () => {
  const { does, set } = startTalk({ messaging: [conversation(9, { unread_count: 2 })] });
  const unread = () => set('messaging').messages[0]?.match.unread_count;
  const request = { roomId: '7+9' };
  await does(refresh('messaging'));
  await does(actions.markMessageAsReadRequested('7+9'));
  expect(unread()).toBe(0);
  await does(fetchChatMessagesFailed({ request, error: undefined }));
  expect(unread()).toBe(2);
  await does(actions.markMessageAsReadRequested('7+9'));
  const page = { rows: [], sent: 0, pageNumber: 1 };
  await does(
    fetchChatMessagesSucceeded({ ...request, page }),
    fetchChatMessagesFailed({ request, error: 1 }),
  );
  expect(unread()).toBe(0);
});

it('warns no more of a yellow card that the member has read', async () => {
  const { run, does, set, store } = startTalk(
    { messaging: [conversation(9, {}, { yellowcard: true })] },
    { 'POST /v1/users/read_yellowcards': yes },
  );
  run(chatSaga);
  await does(refresh('messaging'));
  await does(readYellowCardsRequested(9));
  expect(set('messaging').messages[0]?.profile.read_yellowcard).toBe(true);
  expect(profileSelector(9)(store.getState())?.isReadYellowcard).toBe(true);
});
