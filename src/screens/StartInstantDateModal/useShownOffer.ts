import { useEffect, useState } from 'react';

import { useClock } from '@/components/useClock';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { deleteStartInstantDate } from '@/features/meetUp/offers/actions';
import { nextOffer } from '@/features/meetUp/offers/nextOffer';
import { startInstantDatesSelector, wishesSelector } from '@/features/meetUp/offers/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The open offer that a woman sees now. The next one follows once it has ended, or she has done with it. */
export function useShownOffer(): InstantDate | undefined {
  const dispatch = useAppDispatch();
  const queue = useAppSelector(startInstantDatesSelector);
  const wishes = useAppSelector(wishesSelector);
  const [shownId, setShownId] = useState<number>();
  const sort = () => nextOffer(queue, wishes, Date.now(), shownId);
  const next = useClock(() => sort().next, queue.length > 0);
  if (next?.id !== shownId) setShownId(next?.id);

  useEffect(() => {
    for (const id of nextOffer(queue, wishes, Date.now(), next?.id).unfit)
      dispatch(deleteStartInstantDate(id));
  }, [dispatch, queue, wishes, next]);
  return next;
}
