import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ResearchUserRequest: 'ResearchUserRequest',
  ResearchUserFailure: 'ResearchUserFailure',
  ResearchUserSuccess: 'ResearchUserSuccess',
} as const;

/** Asks the service to look into a member. May cost points: the screen has asked before. */
export const researchUserRequested = (userId: number) => ({ type: ActionType.ResearchUserRequest, userId });
export const researchUserFailed = () => ({ type: ActionType.ResearchUserFailure });
export const researchUserSucceeded = () => ({ type: ActionType.ResearchUserSuccess });

export type ResearchAction = ActionsOf<typeof import('./actions')>;
