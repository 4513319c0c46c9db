/*
 * Defines the Redux actions of the profile detail: the type strings, the functions that create the
 * actions, and a union type derived from those functions. A request action starts a piece of work,
 * and a success or failure action reports its outcome. Member ids travel with the outcomes, so
 * that work for two members can run side by side. Some requests also carry a callback, a function
 * that the requester wants run afterwards. `updateProfile` and `resetProfile` stand outside this
 * cycle and have no outcome of their own.
 */
import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import type { UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { RawCameraType } from './rawCameraType';
import type { FeedbackStatistic, Profile, SafetyCheck } from './records';
import type { SafetyCheckTerm } from './safetyCheckTerm';

/**
 * `as const` keeps each value as a literal type. With plain `string` here, the members of
 * `ProfileDetailAction` could not be told apart by their `type`.
 */
export const ActionType = {
  FetchProfileRequest: 'FetchProfileRequest',
  FetchProfileSuccess: 'FetchProfileSuccess',
  FetchProfileFailure: 'FetchProfileFailure',
  UpdateProfile: 'UpdateProfile',
  ResetProfile: 'ResetProfile',
  RecommendedTargetUsersFetchRequested: 'RecommendedTargetUsersFetchRequested',
  RecommendedTargetUsersFetchSucceeded: 'RecommendedTargetUsersFetchSucceeded',
  RecommendedTargetUsersFetchFailed: 'RecommendedTargetUsersFetchFailed',
  FetchSafetyCheckRequest: 'FetchSafetyCheckRequest',
  FetchSafetyCheckSuccess: 'FetchSafetyCheckSuccess',
  FetchSafetyCheckFailure: 'FetchSafetyCheckFailure',
  OpenRawMediaRequested: 'OpenRawMediaRequested',
  OpenRawMediaSuccess: 'OpenRawMediaSuccess',
  OpenRawMediaFailed: 'OpenRawMediaFailed',
  OpenFeedbackStatisticRequested: 'OpenFeedbackStatisticRequested',
  OpenFeedbackStatisticSuccess: 'OpenFeedbackStatisticSuccess',
  OpenFeedbackStatisticFailed: 'OpenFeedbackStatisticFailed',
} as const;

/** `isBulletinBoards` tells the service that the member was found by a post or a genre. */
export const fetchProfileRequested = (
  userId: number,
  isBulletinBoards = false,
  successCallback?: () => void,
) => ({
  type: ActionType.FetchProfileRequest,
  userId,
  isBulletinBoards,
  successCallback,
  example: false,
  isRefresh: false,
});
/** Asks anew for what a screen already shows: whatever the member has under way there goes on. */
export const refreshProfileRequested = (userId: number) => ({
  ...fetchProfileRequested(userId),
  isRefresh: true,
});
/** The profile of somebody who introduces themselves well; the service chooses whose. */
export const fetchExampleUsersProfileRequested = () => ({ ...fetchProfileRequested(-1), example: true });
/** `meanwhile`: what changed profiles since this one was asked for, in order. */
export const fetchProfileSucceeded = (
  profile: Profile,
  isExampleUser = false,
  meanwhile: readonly UnknownAction[] = [],
) => ({ type: ActionType.FetchProfileSuccess, profile, isExampleUser, meanwhile });
/**
 * Takes the id on its own, because after a failure there is no profile to read it from.
 */
export const fetchProfileFailed = (userId: number, error?: Failure) => ({
  type: ActionType.FetchProfileFailure,
  userId,
  error,
});

/** For workflows that changed something between the two members. */
export const updateProfile = (userId: number, updateProfileParams: Partial<Profile>) => ({
  type: ActionType.UpdateProfile,
  userId,
  updateProfileParams,
});
export const resetProfile = (userId: number) => ({ type: ActionType.ResetProfile, userId });

/**
 * `userId` is the member below whose profile the recommendations appear, not one of those
 * recommended.
 */
export const recommendedTargetUsersFetchRequested = (userId: number) => ({
  type: ActionType.RecommendedTargetUsersFetchRequested,
  userId,
});
/**
 * The profiles keep the service's field names, such as `user_id`. They become listed members only
 * when `targetUsersList` in `lists.ts` is read.
 */
export const recommendedTargetUsersFetchSucceeded = (
  userId: number,
  profiles: UnparsedGeneralProfileRecord[],
) => ({ type: ActionType.RecommendedTargetUsersFetchSucceeded, userId, profiles });
export const recommendedTargetUsersFetchFailed = (userId: number, error: string) => ({
  type: ActionType.RecommendedTargetUsersFetchFailed,
  userId,
  error,
});

/** `onCallback` runs in every case, and hears whether it worked. */
export const fetchSafetyCheckRequest = (
  userId: number,
  reason: SafetyCheckTerm,
  onCallback?: (succeeded: boolean) => void,
) => ({ type: ActionType.FetchSafetyCheckRequest, userId, reason, onCallback });
/**
 * `reason` is the term that was asked for, and the profile then shows it as its
 * `safetyCheckReason`.
 */
export const fetchSafetyCheckSuccess = (
  userId: number,
  reason: SafetyCheckTerm,
  contents: SafetyCheck[],
  expireDateAt: string | null,
) => ({ type: ActionType.FetchSafetyCheckSuccess, userId, reason, contents, expireDateAt });
export const fetchSafetyCheckFailure = (userId: number, error?: Failure) => ({
  type: ActionType.FetchSafetyCheckFailure,
  userId,
  error,
});

/**
 * `successCallback` stays silent when opening fails, unlike `onCallback` of the safety check.
 */
export const openRawMediaRequested = (
  userId: number,
  mediaType: RawCameraType,
  mediaId: number,
  successCallback?: () => void,
) => ({ type: ActionType.OpenRawMediaRequested, userId, mediaType, mediaId, successCallback });
/**
 * The type goes along with the id because raw photos and raw movies are kept in two lists, each
 * with its own `rawMediaId` values.
 */
export const openRawMediaSuccess = (userId: number, mediaType: RawCameraType, mediaId: number) => ({
  type: ActionType.OpenRawMediaSuccess,
  userId,
  mediaType,
  mediaId,
});
export const openRawMediaFailed = (userId: number) => ({ type: ActionType.OpenRawMediaFailed, userId });

/** `reason` is the term that the member gets with it. */
export const openFeedbackStatisticRequested = (
  targetUserId: number,
  reason: SafetyCheckTerm,
  successCallback?: () => void,
) => ({ type: ActionType.OpenFeedbackStatisticRequested, targetUserId, reason, successCallback });
/**
 * The term asked for need not be the one held afterwards: a member who holds three months and
 * opens this with one month keeps three months.
 */
export const openFeedbackStatisticSuccess = (
  targetUserId: number,
  reason: SafetyCheckTerm,
  feedbackStatistics: FeedbackStatistic[],
  feedbackStatisticExpireDate?: string | null,
) => ({
  type: ActionType.OpenFeedbackStatisticSuccess,
  targetUserId,
  reason,
  feedbackStatistics,
  feedbackStatisticExpireDate,
});
export const openFeedbackStatisticFailed = (targetUserId: number, error?: Failure) => ({
  type: ActionType.OpenFeedbackStatisticFailed,
  targetUserId,
  error,
});

/**
 * The module refers to itself in a type position only, so this adds no import at run time.
 */
export type ProfileDetailAction = ActionsOf<typeof import('./actions')>;
