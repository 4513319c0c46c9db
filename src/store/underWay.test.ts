import type { UnknownAction } from 'redux';

import { operateBlockRequested, Operator } from '@/features/block/actions';
import { resetBlockList } from '@/features/blockList/actions';
import { targetUserIdSelector as beingUnblocked } from '@/features/blockList/selectors';
import { deleteBlockedPhoneRequested, resetBlockPhoneList } from '@/features/blockPhoneList/actions';
import { deleteRequestingSelector } from '@/features/blockPhoneList/selectors';
import { resetSendBulkMessages, sendBulkMessagesRequested } from '@/features/bulkMessage/actions';
import { sendBulkMessagesRequestingSelector } from '@/features/bulkMessage/selectors';
import { resetAllAction, updatePhoneNumberRequestAction } from '@/features/changePhoneNumber/actions';
import { requestingSelector as isSendingNumber } from '@/features/changePhoneNumber/selectors';
import { joinGenreRequested, resetGenreList } from '@/features/genreList/actions';
import { joinRequestingSelector } from '@/features/genreList/selectors';
import { likeInSummaryRequested, likeRequested, resetLike } from '@/features/like/actions';
import { isLikingInSummarySelector, isLikingSelector } from '@/features/like/selectors';
import { lookAtMeRequested, resetLookAtMe } from '@/features/lookAtMe/actions';
import { isSuperLikingSelector } from '@/features/lookAtMe/selectors';
import { fetchMemoRequested, resetMemo, saveMemoRequested, saveMemoSucceeded } from '@/features/memo/actions';
import {
  requestingSelector as isSavingMemoSelector,
  saveSucceededSelector as isMemoSavedSelector,
} from '@/features/memo/selectors';
import { resetHiddenUsers, unhideHiddenUserRequest } from '@/features/messageHiddenUsers/actions';
import { targetUserIdSelector as beingUnhidden } from '@/features/messageHiddenUsers/selectors';

import type { RootState } from './rootReducer';
import { testStore } from './testStore';

it.each<[string, UnknownAction, UnknownAction, (state: RootState) => unknown]>([
  [
    'a message to many',
    sendBulkMessagesRequested({ targetUserIds: [8], message: 'Hello' }),
    resetSendBulkMessages(),
    sendBulkMessagesRequestingSelector,
  ],
  ['a new phone number', updatePhoneNumberRequestAction('1'), resetAllAction(), isSendingNumber],
  ['a tag to show', joinGenreRequested(3), resetGenreList(), joinRequestingSelector],
  ['a like with words', likeRequested(8, 'Hello'), resetLike(), isLikingSelector(8)],
  ['likes for several', likeInSummaryRequested([8], 1), resetLike(), isLikingInSummarySelector],
  ['a super like', lookAtMeRequested(8, 'Hello'), resetLookAtMe(), isSuperLikingSelector(8)],
  ['a hidden member’s return', unhideHiddenUserRequest(8), resetHiddenUsers(), beingUnhidden],
  ['the end of a block', operateBlockRequested(Operator.Unblock, 8), resetBlockList(), beingUnblocked],
  [
    'the end of a blocked number',
    deleteBlockedPhoneRequested('09012345678'),
    resetBlockPhoneList(),
    deleteRequestingSelector,
  ],
])('whoever comes back finds %s still under way', (_, request, reset, isUnderWay) => {
  const { store } = testStore([]);
  store.dispatch(request);
  store.dispatch(reset);
  expect(isUnderWay(store.getState())).toBeTruthy();
});

it('a memo that is being saved holds up its own page, and no other member’s', () => {
  const { store } = testStore([]);
  const open = (userId: number) => {
    store.dispatch(resetMemo());
    store.dispatch(fetchMemoRequested(userId));
    return isSavingMemoSelector(store.getState());
  };
  open(8);
  store.dispatch(saveMemoRequested({ saveType: 'create', userId: 8, body: 'Likes tea' }));
  expect([open(9), open(8)]).toEqual([false, true]);
  open(9);
  store.dispatch(saveMemoSucceeded(8));
  expect(isMemoSavedSelector(store.getState())).toBe(false);
  expect(open(8)).toBe(false);
});
