import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type ProfileRegistrationAction } from './actions';
import type { BodyShape, ProfileDraft, ProfileStepPayload } from './records';

export interface ProfileRegistrationState {
  /** One flag for all requests of this slice. */
  requesting: boolean;
  bodyShapeSelectorItems: BodyShape[];
  /** The last fetch brought no body shapes to choose from. */
  bodyShapesMissing?: boolean;
  /** Absent until the service has told where the member stands. */
  profileInitialized?: boolean;
  step?: number;
  stepViaWeb?: number;
  /** Ends with its step; until then it outlives the client. */
  draft?: ProfileDraft;
  /** The step that the member has reached, until the service confirms it. */
  pendingStep?: number;
  isProfileRegistrationStepActive?: boolean;
  /** How much of the picture has left the phone, while one is being sent. */
  uploadProgress?: number;
  error?: Failure | true;
}

const initialState: ProfileRegistrationState = { requesting: false, bodyShapeSelectorItems: [] };

export function profileRegistrationReducer(
  state = initialState,
  unknown: UnknownAction,
): ProfileRegistrationState {
  const action = unknown as ProfileRegistrationAction;
  switch (action.type) {
    case ActionType.UploadProfilePictureRequest:
      return { ...state, requesting: true, uploadProgress: 0 };
    case ActionType.UploadProfilePictureProgress:
      return { ...state, uploadProgress: action.progress };
    case ActionType.UploadProfilePictureFailure:
      return { ...state, requesting: false, uploadProgress: undefined, error: action.error ?? true };
    case ActionType.UploadProfilePictureSuccess:
      return { ...state, requesting: false, uploadProgress: undefined };
    case ActionType.InitializeProfileStepRequest:
      return { ...state, requesting: true };
    case ActionType.UpdateInitializeProfileStepRequest:
      return {
        ...state,
        requesting: true,
        pendingStep: action.step,
        isProfileRegistrationStepActive:
          action.isProfileRegistrationStepActive || state.isProfileRegistrationStepActive,
      };
    case ActionType.InitializeProfileStepSuccess:
      return adopted(state, action.payload);
    case ActionType.UpdateInitializeProfileStepSuccess:
      return { ...adopted(state, action.payload), pendingStep: undefined };
    case ActionType.KeepProfileDraft:
      return { ...state, draft: { ...state.draft, ...action.draft } };
    case ActionType.FetchBodyShapeMasterRequest:
      return { ...state, requesting: true, bodyShapesMissing: false };
    case ActionType.FetchBodyShapeMasterSuccess:
      return {
        ...state,
        requesting: false,
        bodyShapeSelectorItems: action.items,
        bodyShapesMissing: action.items.length === 0,
      };
    case ActionType.FetchBodyShapeMasterFailed:
      return { ...state, requesting: false, bodyShapesMissing: true };
    case ActionType.InitializeProfileStepFailed:
    case ActionType.UpdateInitializeProfileStepFailed:
      return { ...state, requesting: false };
    default:
      return state;
  }
}

function adopted(
  state: ProfileRegistrationState,
  {
    profileInitialized,
    initializeProfileStepForApp: step,
    initializeProfileStepForWeb: stepViaWeb,
  }: ProfileStepPayload,
): ProfileRegistrationState {
  const isSameStep = step === state.step && stepViaWeb === state.stepViaWeb;
  return {
    ...state,
    requesting: false,
    profileInitialized,
    step,
    stepViaWeb,
    draft: isSameStep ? state.draft : undefined,
  };
}
