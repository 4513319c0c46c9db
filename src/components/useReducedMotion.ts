import { useSyncExternalStore } from 'react';

import { reducedMotion } from '@/platform/reducedMotion/reducedMotion';

/**
 * Whether the member asked the phone for less motion. What slides, swings, breathes or turns by itself then stands
 * still at its end; a short fade may stay.
 */
export const useReducedMotion = () => useSyncExternalStore(reducedMotion.subscribe, reducedMotion.isWanted);
