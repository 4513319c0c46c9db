import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';

/** The same clock under a new identity each day: what is drawn by it is drawn again after midnight. */
export function useDailyClock(clock: () => Dayjs): () => Dayjs {
  const [daily, setDaily] = useState(() => () => clock());
  useEffect(() => {
    const now = clock();
    const timer = setTimeout(() => setDaily(() => () => clock()), now.endOf('day').diff(now) + 1);
    return () => clearTimeout(timer);
  }, [clock, daily]);
  return daily;
}
