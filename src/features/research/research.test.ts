/*
 * Runs the research saga on a test store with a canned reply, then checks the calls, the slice,
 * the alert and a profile together. A row gives the `result` in the reply's body, the slice that
 * it leads to and the title of the alert.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { updateProfile } from '@/features/profileDetail/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import { researchUserRequested } from './actions';
import { ResearchSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

// Only the boolean counts as success: the string 'true' ends in `failed`.
it.each([
  [true, { requesting: false, failed: false, succeeded: true, userIds: [] }, 'Research is on its way'],
  ['true', { requesting: false, failed: true, succeeded: false, userIds: [] }, undefined],
])('a reply with the result %j is told as what it is', async (result, research, title) => {
  jest.mocked(showAlert).mockClear();
  const { store, settle, callsTo, actionTypes } = testStore([ResearchSaga], {
    'POST /v1/users/research': { body: { result } },
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  // Profile 9 isn't the one asked about, yet its free research has to be gone afterwards too.
  store.dispatch(updateProfile(9, { isResearchFree: true }));
  store.dispatch(researchUserRequested(8, true));
  // Dropped, as the first one on 8 is still under way. The reducer has listed 8 twice by then, and
  // the outcome takes out both.
  store.dispatch(researchUserRequested(8, true));
  await settle();
  expect(callsTo('POST /v1/users/research')).toHaveLength(1);
  expect(store.getState().research).toEqual(research);
  expect(jest.mocked(showAlert).mock.calls).toEqual([[title, expect.any(String)]]);
  // Nobody is promised a second free one, on any profile, until the service has been asked.
  expect(profileSelector(9)(store.getState())?.isResearchFree).toBe(false);
  // Only a failure has the profile fetched again.
  expect(actionTypes().includes('FetchProfileRequest')).toBe(research.failed);
});
