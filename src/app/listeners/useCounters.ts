import { useEffect, useRef } from 'react';
import type { Dispatch } from 'redux';

import { newsFlashRequested } from '@/features/foregroundValidation/actions';
import { setUnreadLikesCount, unreadLikesCountRequested } from '@/features/likes/actions';
import { isLoggedInSelector, uniqueKeySelector, userIdSelector } from '@/features/login/selectors';
import { fetchUnreadVisitorRequested, setUnreadVisitorCount } from '@/features/mainUserProfile/actions';
import {
  refreshWithoutLoadingMessageList,
  setUnreadMessageCount,
  unreadMessageCountRequested,
  updateNeedRefreshMatchingList,
} from '@/features/messages/actions';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

function askForCounts(dispatch: Dispatch): void {
  // Between the drawing and this moment the service may have refused the login.
  if (!isLoggedInSelector(getState())) return;
  dispatch(unreadLikesCountRequested());
  dispatch(unreadMessageCountRequested());
  dispatch(fetchUnreadVisitorRequested());
}

/**
 * Keeps the member's unread counts true, and the lists of conversations: asked for at first and after a cut, else
 * told by the service. `UnreadCountsSaga` asks again for what couldn't be had.
 */
export function useCounters(): void {
  const dispatch = useAppDispatch();
  const hasNews = useRef(false);

  const uniqueKey = useAppSelector(uniqueKeySelector);
  useEffect(() => askForCounts(dispatch), [dispatch, uniqueKey]);

  useWebSocket(uniqueKey, {
    onMessage({ newMessage, newRelation, newVisitor, newsFlash, message }) {
      if (newMessage !== undefined) dispatch(setUnreadMessageCount({ unreadMessageCount: newMessage }));
      if (message) dispatch(refreshWithoutLoadingMessageList(message, userIdSelector(getState())));
      else if (newMessage) dispatch(updateNeedRefreshMatchingList());
      if (newRelation !== undefined) dispatch(setUnreadLikesCount(newRelation));
      if (newVisitor !== undefined) dispatch(setUnreadVisitorCount(newVisitor));
      // Counts are news each time, but the same news is fetched once.
      if (newsFlash && !hasNews.current) dispatch(newsFlashRequested());
      hasNews.current = newsFlash === true;
    },
    onJoined(isAgain) {
      if (!isAgain) return;
      askForCounts(dispatch);
      dispatch(updateNeedRefreshMatchingList());
    },
  });
}
