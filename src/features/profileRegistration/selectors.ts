import { showSelector as invitationSelector } from '@/features/friendInvitation/selectors';
import { visibleAppTrackingModalSelector } from '@/features/register/selectors';
import type { RootState } from '@/store/rootReducer';

import type { BodyShape, ProfileDraft } from './records';
import { ProfileRegistrationStartStep } from './steps';

const noBodyShapes: BodyShape[] = [];

/** Until the profile is complete, whoever came further on the web site goes on from there. */
export function stepSelector({ profileRegistration }: RootState): number | undefined {
  const { profileInitialized, step, stepViaWeb } = profileRegistration;
  if (profileInitialized !== false || stepViaWeb === undefined) return step;
  return Math.max(step ?? 0, stepViaWeb);
}
export const inProgressSelector = (state: RootState) =>
  state.profileRegistration.profileInitialized === false;
/** Also true before the service has told anything. */
export const finishProfileRegistrationSelector = (state: RootState) => !inProgressSelector(state);
export const isProfileRegistrationStepActiveSelector = (state: RootState) =>
  state.profileRegistration.isProfileRegistrationStepActive ?? false;
/**
 * Nothing leads to the first step any more: the member signed up elsewhere, or the client ended while the questions
 * before it were open.
 */
export const hasMissedBeginningSelector = (state: RootState) =>
  inProgressSelector(state) &&
  (stepSelector(state) ?? 0) < ProfileRegistrationStartStep &&
  !isProfileRegistrationStepActiveSelector(state) &&
  !invitationSelector(state) &&
  !visibleAppTrackingModalSelector(state);
export const requestingSelector = (state: RootState) => state.profileRegistration.requesting;
export const uploadProgressSelector = (state: RootState) => state.profileRegistration.uploadProgress;
export const bodyShapeSelectorItemsSelector = (state: RootState) =>
  state.profileRegistration.bodyShapeSelectorItems ?? noBodyShapes;
export const bodyShapesMissingSelector = (state: RootState) =>
  state.profileRegistration.bodyShapesMissing ?? false;
export const pendingStepSelector = (state: RootState) => state.profileRegistration.pendingStep;
/** The client or the service hasn't heard from the other where the member stands. */
export const isStandingUnknownSelector = (state: RootState) =>
  pendingStepSelector(state) !== undefined ||
  state.profileRegistration.profileInitialized === undefined ||
  hasMissedBeginningSelector(state);
/** The service is being told that the member has reached the next step. */
export const isMovingOnSelector = ({ profileRegistration }: RootState) =>
  profileRegistration.requesting && profileRegistration.pendingStep !== undefined;

const noDraft: ProfileDraft = {};
export const profileDraftSelector = (state: RootState) => state.profileRegistration.draft ?? noDraft;
