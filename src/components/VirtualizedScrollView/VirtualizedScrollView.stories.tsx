/*
 * Three parts share one scroll view, and each registers its own listener through the context. A
 * pull runs them all: each counts it and turns the shared spinner on for a second.
 */
import { use, useEffect, useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';

import { VirtualizedScrollView, VirtualizedScrollViewContext } from './VirtualizedScrollView';

function Part() {
  const { addOnRefreshListener, setRefreshing } = use(VirtualizedScrollViewContext);
  const [pulls, setPulls] = useState(0);
  // Returns what `addOnRefreshListener` gives back, so the listener is removed on unmount.
  useEffect(
    () =>
      addOnRefreshListener?.(() => {
        // Counts from the previous value, so the listener needn't be registered anew after each
        // pull.
        setPulls((count) => count + 1);
        setRefreshing?.(true);
        setTimeout(() => setRefreshing?.(false), 1000);
      }),
    [addOnRefreshListener, setRefreshing],
  );
  return (
    <Text style={{ height: 120 }}>
      {t('common.Menu')} {pulls}
    </Text>
  );
}

export const stories: Stories = {
  'A pull refreshes all parts': () => (
    <VirtualizedScrollView style={{ height: 200 }}>
      <Part />
      <Part />
      <Part />
    </VirtualizedScrollView>
  ),
};
