import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { fetchFeedbackRequested, resetFeedback, setUserToBeReviewed } from '@/features/review/actions';
import { feedbackContentsSelector, fetchReviewRequestingSelector } from '@/features/review/selectors';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/**
 * Opens the questions about the partner of a past date as soon as they are there. Only the last one asked for counts:
 * questions never open about somebody else.
 */
export function useFeedback() {
  const dispatch = useAppDispatch();
  const [item, setItem] = useState<ScheduleWithProfileRecord>();
  const isFetching = useAppSelector(fetchReviewRequestingSelector);
  const contents = useAppSelector(feedbackContentsSelector);

  const ask = useCallback(
    (next: ScheduleWithProfileRecord) => {
      // Nobody is left to be rated.
      if (!next.userId) return;
      setItem(next);
      dispatch(resetFeedback());
      dispatch(fetchFeedbackRequested(next.userId));
    },
    [dispatch],
  );
  useEffect(() => {
    if (item && contents) dispatch(setUserToBeReviewed(item.id, item));
  }, [dispatch, item, contents]);
  // Over the screen to which the member has gone on, nobody expects them.
  useFocusEffect(
    useCallback(
      () => () => {
        setItem(undefined);
        dispatch(resetFeedback());
      },
      [dispatch],
    ),
  );

  /** The date whose questions are on their way. */
  const waitingId = isFetching ? item?.id : undefined;
  return { ask, waitingId };
}
