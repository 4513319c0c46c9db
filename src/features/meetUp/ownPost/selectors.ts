import type { RootState } from '@/store/rootReducer';

/** Null: the member has none. Undefined: nobody knows yet. */
export const meetUpYourOwnPostSelector = (state: RootState) => state.meetUpReducer.ownPost.yourOwnPost;
export const yourOwnPostRequestingSelector = (state: RootState) =>
  state.meetUpReducer.ownPost.yourOwnPostRequesting;
export const yourOwnPostFailedSelector = (state: RootState) => state.meetUpReducer.ownPost.yourOwnPostFailed;
