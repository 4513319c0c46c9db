import { createSelector } from 'reselect';

import type { RootState } from '@/store/rootReducer';

const entrySelector = (userId: number) => (state: RootState) => state.profileDetail[userId];

export const requestingSelector = (userId: number) => (state: RootState) =>
  Boolean(entrySelector(userId)(state)?.requesting);
export const profileSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.profile;
export const profileErrorSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.error;
/** The service shows no profile: the member has left, say. Without an answer nobody knows. */
export const isProfileRefusedSelector = (userId: number) => (state: RootState) =>
  typeof profileErrorSelector(userId)(state) === 'object';
export const isExampleUserSelector = (userId: number) => (state: RootState) =>
  Boolean(entrySelector(userId)(state)?.isExampleUser);
export const recommendedTargetUsersSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.recommendedTargetUsers;

export const safetyCheckRequestingSelector = (userId: number) => (state: RootState) =>
  Boolean(entrySelector(userId)(state)?.safetyCheckRequesting);
export const safetyCheckSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.safetyCheck;
export const safetyCheckExpireAtSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.safetyCheckExpireAt;
export const feedbackStatisticsRequestingSelector = (userId: number) => (state: RootState) =>
  Boolean(entrySelector(userId)(state)?.feedbackStatisticsRequesting);
export const profileFeedbackStatisticSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.feedbackStatistics;
export const feedbackStatisticExpireDateSelector = (userId: number) => (state: RootState) =>
  entrySelector(userId)(state)?.feedbackStatisticExpireDate;

/** The examples of good introductions that have arrived so far. */
export const exampleUserProfilesSelector = createSelector(
  (state: RootState) => state.profileDetail,
  (entries) =>
    Object.values(entries).flatMap(({ isExampleUser, profile }) =>
      isExampleUser && profile ? [profile] : [],
    ),
);
