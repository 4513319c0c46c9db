import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { allReadRequested, likesListRequested, refreshLikesList } from '@/features/likes/actions';
import { likesListSelector, unreadLikesCountSelector } from '@/features/likes/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { useLikeSocket } from './useLikeSocket';

/** Further down than this, the member is reading. */
const topEdge = 100;

/** The received likes: kept fresh while the member looks at their top, and read once they are shown. */
export function useReceivedLikes() {
  const dispatch = useAppDispatch();
  const likes = useAppSelector((state) => state.likes);
  const sections = useAppSelector(likesListSelector);

  const place = useRef({ offset: 0, isOutdated: false });
  const freshen = useCallback(() => {
    const { current } = place;
    // Nobody loses the row they are reading: the list waits until they are back at its top.
    current.isOutdated = current.offset > topEdge;
    if (!current.isOutdated) dispatch(refreshLikesList());
  }, [dispatch]);
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.current.offset = nativeEvent.contentOffset.y;
      if (place.current.isOutdated && place.current.offset <= topEdge) freshen();
    },
    [freshen],
  );
  useLikeSocket(sections, freshen);

  const hasAsked = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const state = getState();
      // What came meanwhile stands on the first page. Marked as read with the rest, it would never be seen.
      if (state.likes.likesList.length > 0 && unreadLikesCountSelector(state) > 0) freshen();
      else if (!hasAsked.current) dispatch(likesListRequested());
      hasAsked.current = true;
    }, [dispatch, freshen]),
  );

  const isThere = likes.succeeded && sections.length > 0;
  const isInFront = useIsFocused();
  const countAsRead = useEffectEvent(() => {
    const { succeeded, likesList } = getState().likes;
    // Not while a newer list is on its way; and what came since the first page was fetched isn't on a further one.
    const isNewest = succeeded && likesList.length === 1 && !place.current.isOutdated;
    if (isNewest && isInFront) dispatch(allReadRequested());
  });
  useEffect(() => {
    if (isThere) countAsRead();
  }, [isThere]);

  return { likes, sections, onScroll };
}
