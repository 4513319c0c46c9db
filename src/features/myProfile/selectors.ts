import type { RootState } from '@/store/rootReducer';

/** A step of the registration is being saved. */
export const requestingSelector = (state: RootState) => state.myProfile.requesting;
