import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.liveCastNotify;

export const fetchFollowingLivecastFailedSelector = (state: RootState) =>
  slice(state).fetchFollowingLivecastFailed;
export const followingLivecastUsersSelector = (state: RootState) => slice(state).liveCastNotificationUsers;
export const changedUserIdSelector = (state: RootState) => slice(state).changedUserId;
export const followLiveCastSucceededSelector = (state: RootState) => slice(state).followLiveCastSucceeded;
export const unfollowLiveCastSucceededSelector = (state: RootState) => slice(state).unfollowLiveCastSucceeded;
