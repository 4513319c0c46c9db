/*
 * Logs a member in, puts members 8 and 9 on the skip list and detects a screenshot while a mocked
 * route is in front. Each case expects exactly one request, with the login's token in its body,
 * and an alert.
 */
import type { RelatedMember } from '@/api/relatedMembers';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { skipListReceived, skipListRequested } from '@/features/skip/actions';
import { showAlert } from '@/platform/alert/alert';
import { navigationRef } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';

import { detectedScreenshot } from './actions';
import { ScreenshotMonitoringSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigationRef', () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: jest.fn() },
}));

/**
 * Names the list that a profile was opened from. On ProfileDetail it makes `whatIsSeen` find
 * profiles and add the id to the name.
 */
const among = { searchResultsReducerKey: 'skipList' };

// With `userId` 8 and `frontUserId` 9 the one in front wins, which gives `ProfileDetail-9` and
// target 9. Violations keeps its plain name despite the list, because only ProfileDetail gets an
// id added.
it.each([
  ['Notification', undefined, { target: 'Notification' }],
  ['Chat', { roomId: 'room', userId: 8 }, { target: 'Chat', target_user_id: 8 }],
  ['ProfileDetail', { userId: 8 }, { target: 'ProfileDetail', target_user_id: 8 }],
  ['ProfileDetail', { userId: 8, ...among }, { target: 'ProfileDetail-8', target_user_id: 8 }],
  [
    'ProfileDetail',
    { userId: 8, ...among, frontUserId: 9 },
    { target: 'ProfileDetail-9', target_user_id: 9 },
  ],
  ['Violations', { userId: 8, ...among }, { target: 'Violations', target_user_id: 8 }],
])('a screenshot of %s with %j is reported as what was seen', async (name, params, reported) => {
  jest.mocked(navigationRef.getCurrentRoute).mockReturnValue({ key: '', name, params });
  const { store, settle, calls } = testStore([ScreenshotMonitoringSaga]);
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  store.dispatch(skipListRequested());
  store.dispatch(skipListReceived([{ userId: 8 }, { userId: 9 }] as RelatedMember[], 10));
  store.dispatch(detectedScreenshot());
  await settle();
  expect(calls.map(({ body }) => body)).toEqual([{ auth_token: 'T', ...reported }]);
  expect(showAlert).toHaveBeenCalled();
});
