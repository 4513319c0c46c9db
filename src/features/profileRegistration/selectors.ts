import type { RootState } from '@/store/rootReducer';

import type { BodyShape, ProfileDraft } from './records';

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
export const requestingSelector = (state: RootState) => state.profileRegistration.requesting;
export const uploadProgressSelector = (state: RootState) => state.profileRegistration.uploadProgress;
export const bodyShapeSelectorItemsSelector = (state: RootState) =>
  state.profileRegistration.bodyShapeSelectorItems ?? noBodyShapes;
export const bodyShapesMissingSelector = (state: RootState) =>
  state.profileRegistration.bodyShapesMissing ?? false;
export const pendingStepSelector = (state: RootState) => state.profileRegistration.pendingStep;
/** The service is being told that the member has reached the next step. */
export const isMovingOnSelector = ({ profileRegistration }: RootState) =>
  profileRegistration.requesting && profileRegistration.pendingStep !== undefined;

const noDraft: ProfileDraft = {};
export const profileDraftSelector = (state: RootState) => state.profileRegistration.draft ?? noDraft;
