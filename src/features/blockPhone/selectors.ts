/*
 * Reads the progress of blocking numbers, which both ways share.
 */
import type { RootState } from '@/store/rootReducer';

export const isBlockPhoneRequestingSelector = (state: RootState) => state.blockPhone.requesting;
export const isBlockPhoneSucceededSelector = (state: RootState) => state.blockPhone.succeeded;
