/*
 * Tells screens whether a post or a deletion is under way or has succeeded, as plain booleans out
 * of `state.meetUpPost`.
 */
import type { RootState } from '@/store/rootReducer';

export const meetupPostRequestingSelector = (state: RootState) => state.meetUpPost.postRequesting;
export const meetupPostSucceededSelector = (state: RootState) => state.meetUpPost.postSucceeded;
export const meetupDeleteRequestingSelector = (state: RootState) => state.meetUpPost.deleteRequesting;
export const meetupDeleteSucceededSelector = (state: RootState) => state.meetUpPost.deleteSucceeded;
