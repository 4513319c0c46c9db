import { useEffect } from 'react';

import { KarteViewTitle, type KarteView } from '@/features/karte/views';
import { marketing } from '@/platform/marketing/marketing';

/** Reports that a member sees this view: at the first drawing, and whenever `isSeen` becomes true again. */
export function useKarteTracking(view: KarteView, isSeen = true): void {
  useEffect(() => {
    if (isSeen) marketing.view(view, KarteViewTitle[view]);
  }, [view, isSeen]);
}
