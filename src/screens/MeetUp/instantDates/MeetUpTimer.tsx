import { useEffect, useEffectEvent } from 'react';

import { useClock } from '@/components/useClock';
import { instantDateMeSelector } from '@/features/meetUp/instantDates/selectors';
import { hasEnded, timeLeft } from '@/features/meetUp/instantDates/timeLeft';
import { useAppSelector } from '@/store/hooks';

/** How long the own offer still runs, as a text that only redraws itself. At its end the service is asked once. */
export function MeetUpTimer({ fetchInstantDateMeRequested }: { fetchInstantDateMeRequested: () => void }) {
  const offer = useAppSelector((state) => instantDateMeSelector(state)?.instantDate);
  const text = useClock(() => (offer ? timeLeft(offer.endAt, Date.now()) : ''), Boolean(offer));
  // A second later, so that the service's clock has come to the end as well.
  const endedId = useClock(
    () => (offer && hasEnded(offer, Date.now(), 1000) ? offer.id : undefined),
    Boolean(offer),
  );
  const ask = useEffectEvent(fetchInstantDateMeRequested);
  useEffect(() => {
    if (endedId !== undefined) ask();
  }, [endedId]);
  return text;
}
