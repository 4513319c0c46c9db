import { useSyncExternalStore, type ReactNode } from 'react';

import type { Persistor } from '@/store/persistence';

/** Draws nothing until the stored state is back, so that no screen ever sees a signed-in member as a stranger. */
export function PersistGate({ persistor, children }: { persistor: Persistor; children: ReactNode }) {
  return useSyncExternalStore(persistor.subscribe, persistor.isRestored) ? children : null;
}
