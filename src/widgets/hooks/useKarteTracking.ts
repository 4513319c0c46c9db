import { useEffect } from 'react';

import { Karte } from '@/features/karte/karte';
import type { KarteView } from '@/features/karte/views';

/** Reports that a member sees this view: at the first drawing, and whenever `isSeen` becomes true again. */
export function useKarteTracking(view: KarteView, isSeen = true): void {
  useEffect(() => {
    if (isSeen) Karte.Track.view(view);
  }, [view, isSeen]);
}
