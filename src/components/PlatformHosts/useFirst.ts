import { useSyncExternalStore } from 'react';

import type { Queue } from '@/platform/hosts/queue';

export const useFirst = <T>(queue: Queue<T>) =>
  useSyncExternalStore(queue.subscribe, queue.first, queue.first);
