import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  UpdateMyProfileRequest: 'UpdateMyProfileRequest',
  UpdateMyProfileFailure: 'UpdateMyProfileFailure',
  UpdateMyProfileSuccess: 'UpdateMyProfileSuccess',
} as const;

/** What the registration's steps save; each passes only its own. */
export interface UpdateMyProfileParams {
  /** In centimetres. */
  height?: number;
  bodyShapeId?: number;
  visualTypeList?: number[];
  personalityList?: number[];
  occupationId?: number;
  incomeId?: number;
  dream?: string;
  requestsUntilYouMeetId?: number;
  tweeting?: string;
  selfIntroduction?: string;
}

export const updateMyProfileRequested = (updateMyProfileParams: UpdateMyProfileParams) => ({
  type: ActionType.UpdateMyProfileRequest,
  updateMyProfileParams,
});
export const updateMyProfileFailed = (error?: Failure) => ({
  type: ActionType.UpdateMyProfileFailure,
  error,
});
export const updateMyProfileSucceeded = () => ({ type: ActionType.UpdateMyProfileSuccess });

export type MyProfileAction = ActionsOf<typeof import('./actions')>;
