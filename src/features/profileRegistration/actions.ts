import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BodyShape, ProfileDraft, ProfileStepPayload } from './records';

export const ActionType = {
  UploadProfilePictureRequest: 'UploadProfilePictureRequest',
  UploadProfilePictureProgress: 'UploadProfilePictureProgress',
  UploadProfilePictureFailure: 'UploadProfilePictureFailure',
  UploadProfilePictureSuccess: 'UploadProfilePictureSuccess',
  InitializeProfileStepRequest: 'InitializeProfileStepRequest',
  InitializeProfileStepSuccess: 'InitializeProfileStepSuccess',
  InitializeProfileStepFailed: 'InitializeProfileStepFailed',
  UpdateInitializeProfileStepRequest: 'UpdateInitializeProfileStepRequest',
  UpdateInitializeProfileStepSuccess: 'UpdateInitializeProfileStepSuccess',
  UpdateInitializeProfileStepFailed: 'UpdateInitializeProfileStepFailed',
  KeepProfileDraft: 'KeepProfileDraft',
  FetchBodyShapeMasterRequest: 'FetchBodyShapeMasterRequest',
  FetchBodyShapeMasterSuccess: 'FetchBodyShapeMasterSuccess',
  FetchBodyShapeMasterFailed: 'FetchBodyShapeMasterFailed',
} as const;

/** The picture, as a data address, only passes through: nothing stores or logs it. */
export const uploadProfilePictureRequested = (base64Image: string) => ({
  type: ActionType.UploadProfilePictureRequest,
  base64Image,
});
/** How much of the picture has left the phone, from 0 to 1. */
export const uploadProfilePictureProgressed = (progress: number) => ({
  type: ActionType.UploadProfilePictureProgress,
  progress,
});
export const uploadProfilePictureFailed = (error?: Failure) => ({
  type: ActionType.UploadProfilePictureFailure,
  error,
});
export const uploadProfilePictureSucceeded = () => ({ type: ActionType.UploadProfilePictureSuccess });

export const fetchInitializeProfileStep = () => ({ type: ActionType.InitializeProfileStepRequest });
export const fetchInitializeProfileStepSuccess = (payload: ProfileStepPayload) => ({
  type: ActionType.InitializeProfileStepSuccess,
  payload,
});
export const fetchInitializeProfileStepFailed = () => ({ type: ActionType.InitializeProfileStepFailed });

/** Asks the service to move the member on; with the flag, this client begins the whole sequence. */
export const goToNextStep = (step: number, isProfileRegistrationStepActive?: boolean) => ({
  type: ActionType.UpdateInitializeProfileStepRequest,
  step,
  isProfileRegistrationStepActive,
});
export const updateInitializeProfileStepSuccess = (payload: ProfileStepPayload) => ({
  type: ActionType.UpdateInitializeProfileStepSuccess,
  payload,
});
export const updateInitializeProfileStepFailed = () => ({
  type: ActionType.UpdateInitializeProfileStepFailed,
});

/** What was entered in the present step and isn't saved yet. */
export const keepProfileDraft = (draft: ProfileDraft) => ({ type: ActionType.KeepProfileDraft, draft });

export const fetchBodyShapeMasterRequest = () => ({ type: ActionType.FetchBodyShapeMasterRequest });
export const fetchBodyShapeMasterSuccess = (items: BodyShape[]) => ({
  type: ActionType.FetchBodyShapeMasterSuccess,
  items,
});
export const fetchBodyShapeMasterFailed = () => ({ type: ActionType.FetchBodyShapeMasterFailed });

export type ProfileRegistrationAction = ActionsOf<typeof import('./actions')>;
