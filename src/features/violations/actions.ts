import type { ProfileDetailParams } from '@/routes/params';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { Violation } from './records';

/** How the reported member's profile was opened: the report leads back to it. */
export type ReportedMember = Omit<ProfileDetailParams, 'userId'>;

export const ActionType = {
  RequestViolations: 'RequestViolations',
  RequestViolationsSuccess: 'RequestViolationsSuccess',
  RequestViolationsFailed: 'RequestViolationsFailed',
  SaveRouteParams: 'SaveRouteParams',
} as const;

export const requestViolations = () => ({ type: ActionType.RequestViolations });
export const requestViolationsSuccess = (violations: readonly Violation[]) => ({
  type: ActionType.RequestViolationsSuccess,
  violations,
});
export const requestViolationsFailed = () => ({ type: ActionType.RequestViolationsFailed });
export const saveRouteParams = (routeParams: ReportedMember) => ({
  type: ActionType.SaveRouteParams,
  routeParams,
});

export type ViolationsAction = ActionsOf<typeof import('./actions')>;
