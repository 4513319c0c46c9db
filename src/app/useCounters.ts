import { useCallback, useEffect, useRef } from 'react';

import { newsFlashRequested } from '@/features/foregroundValidation/actions';
import { setUnreadLikesCount, unreadLikesCountRequested } from '@/features/likes/actions';
import { isLoggedInSelector, uniqueKeySelector } from '@/features/login/selectors';
import { fetchUnreadVisitorRequested, setUnreadVisitorCount } from '@/features/mainUserProfile/actions';
import { setUnreadMessageCount, unreadMessageCountRequested } from '@/features/messages/actions';
import type { LastMessage } from '@/realtime/records';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

/** Keeps the member's unread counts true: asked for once when signed in, then told by the service. */
export function useCounters(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(isLoggedInSelector);
  const uniqueKey = useAppSelector(uniqueKeySelector);

  const hasNews = useRef(false);
  useEffect(() => {
    hasNews.current = false;
    // Between the drawing and this moment the service may have refused the login.
    if (!isLoggedIn || !isLoggedInSelector(getState())) return;
    dispatch(unreadLikesCountRequested());
    dispatch(unreadMessageCountRequested());
    dispatch(fetchUnreadVisitorRequested());
  }, [isLoggedIn, dispatch]);

  const onMessage = useCallback(
    ({ newMessage, newRelation, newVisitor, newsFlash }: LastMessage) => {
      if (newMessage !== undefined) dispatch(setUnreadMessageCount({ unreadMessageCount: newMessage }));
      if (newRelation !== undefined) dispatch(setUnreadLikesCount(newRelation));
      if (newVisitor !== undefined) dispatch(setUnreadVisitorCount(newVisitor));
      // Counts are news each time, but the same news is fetched once.
      if (newsFlash && !hasNews.current) dispatch(newsFlashRequested());
      hasNews.current = newsFlash === true;
    },
    [dispatch],
  );
  useWebSocket(isLoggedIn ? uniqueKey : undefined, onMessage);
}
