import { useState } from 'react';

import type { ResultListKey } from '@/features/searchResult/records';
import type { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';

/** The tab that was in front when the client ended; the navigator's own first one when it's gone. */
export function useFirstTab(tabs: Partial<Record<ResultListKey, RouteName>>): RouteName | undefined {
  const [first] = useState(() => {
    const { front } = getState().searchResult;
    return front && tabs[front];
  });
  return first;
}
