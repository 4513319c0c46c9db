/*
 * Tells whether a withdrawal list is being loaded right now.
 */
import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.withdrawal.requesting;
