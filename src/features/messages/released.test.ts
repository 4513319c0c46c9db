import { conversation, talkService } from '@/testing/talk';
import { startTalk } from '@/testing/talkWorkflow';

import * as actions from './actions';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each(['entry', 'next'])(
  'puts a conversation in its place that was released before the others came (%s)',
  async (how) => {
    let isDown = true;
    const service = talkService({
      pinned: [conversation(1)],
      messaging: [9, 8, 7].map((id) => conversation(id)),
    });
    const { does, ids, pinned } = startTalk(
      {},
      {
        'GET /v5/users/matchs': (call) =>
          isDown && call.query.match_type === 'messaging'
            ? { status: 503, body: {} }
            : service.replies['GET /v5/users/matchs'](call),
        'POST /v1/users/matchs/update_pinned': () => {
          service.lists.messaging!.push(...service.lists.pinned!.splice(0));
          return { body: { result: true, message: '' } };
        },
      },
    );
    await does(actions.refreshMessageList({ filterType: 'messaging', reason: 'entry' }));
    expect(pinned()).toEqual([1]);
    await does(actions.updatePinnedRequested({ roomId: '7+1', enabled: false }));
    isDown = false;
    if (how === 'entry') await does(actions.refreshMessageList({ filterType: 'messaging', reason: 'entry' }));
    else await does(actions.fetchMessagesRequested({ filterType: 'messaging' }));
    expect(ids('messaging')).toEqual([9, 8, 7]);
    await does(actions.fetchMessagesRequested({ filterType: 'messaging' }));
    expect(ids('messaging')).toEqual([9, 8, 7, 1]);
  },
);
