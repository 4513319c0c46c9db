/** What became of these changes can't be found out, or needn't be. */
import { agreePrivacyPolicyRequested, agreeTermsOfServiceRequested } from '@/features/agreements/actions';
import { PrivacyPolicyAgreementSaga } from '@/features/agreements/saga';
import { postBulkBlockPhoneActionRequested } from '@/features/blockPhone/actions';
import { PostBlockPhoneSaga } from '@/features/blockPhone/saga';
import { exchangeWithPointsRequested } from '@/features/exchangeOfLikes/actions';
import { ExchangeOfLikesSaga } from '@/features/exchangeOfLikes/saga';
import { updateFavoriteFolderRequest } from '@/features/favoriteFolder/actions';
import { FavoriteFolderSaga } from '@/features/favoriteFolder/saga';
import { acceptFriendInvitationRequested } from '@/features/friendInvitation/actions';
import { FriendInvitationSaga } from '@/features/friendInvitation/saga';
import { skipRequest } from '@/features/likes/actions';
import { LikesSaga } from '@/features/likes/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { researchUserRequested } from '@/features/research/actions';
import { ResearchSaga } from '@/features/research/saga';
import { submitViolation } from '@/features/violationSubmission/actions';
import { ViolationsSubmissionSaga } from '@/features/violationSubmission/saga';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';
import { lost, overloaded } from '@/testing/lostAnswer';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

beforeEach(() => jest.mocked(showAlert).mockClear());

const report = submitViolation(8, 21, 'He insulted me', [], 'Ken');

it.each([
  [ExchangeOfLikesSaga, exchangeWithPointsRequested(5), 'POST /v1/users/point_exchange', 'your points', true],
  [ResearchSaga, researchUserRequested(8, false), 'POST /v1/users/research', 'your points', true],
  [
    FriendInvitationSaga,
    acceptFriendInvitationRequested('AB12'),
    'POST /v1/users/friend_invites',
    'wait a while',
    false,
  ],
  [
    PostBlockPhoneSaga,
    postBulkBlockPhoneActionRequested({ phoneNumbers: ['080', '090'] }),
    'POST /v1/users/blocked_phones/import_phone_numbers',
    'the blocked numbers',
    false,
  ],
  [
    FavoriteFolderSaga,
    updateFavoriteFolderRequest(8, 2),
    'POST /v1/users/outcomming/favorites/update_folder',
    'your favorites',
    false,
  ],
  [ViolationsSubmissionSaga, report, 'POST /v3/users/violations/', 'wait a while', false],
])('what leaves no trace is never sent again unasked: %p', async (saga, action, change, text, isPaid) => {
  for (const answer of [lost, overloaded]) {
    const { store, settle, callsTo, actionTypes } = testStore([saga], { [change]: answer });
    store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
    store.dispatch(action);
    await settle();
    expect(callsTo(change)).toHaveLength(1);
    expect(actionTypes().includes('FetchMyProfileRequested')).toBe(isPaid);
    expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, expect.stringContaining(text)]]);
    jest.mocked(showAlert).mockClear();
  }
});

it.each([
  [LikesSaga, skipRequest(8)],
  [PrivacyPolicyAgreementSaga, agreePrivacyPolicyRequested()],
  [PrivacyPolicyAgreementSaga, agreeTermsOfServiceRequested()],
])('what never left the phone is told, too: %p', async (saga, action) => {
  const { store, settle } = testStore([ErrorInterceptorSaga, saga]);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(action);
  await settle();
  expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, expect.stringContaining('connection')]]);
});
