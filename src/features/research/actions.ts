import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ResearchUserRequest: 'ResearchUserRequest',
  ResearchUserFailure: 'ResearchUserFailure',
  ResearchUserSuccess: 'ResearchUserSuccess',
} as const;

/** Asks the service to look into a member. `isFree` is what the member was promised when the screen asked. */
export const researchUserRequested = (userId: number, isFree = false) => ({
  type: ActionType.ResearchUserRequest,
  userId,
  isFree,
});
export const researchUserFailed = (userId: number) => ({ type: ActionType.ResearchUserFailure, userId });
export const researchUserSucceeded = (userId: number) => ({
  type: ActionType.ResearchUserSuccess,
  userId,
});

export type ResearchAction = ActionsOf<typeof import('./actions')>;
