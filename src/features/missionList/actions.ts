import type { ActionsOf } from '@/workflow/actionsOf';

import type { UserMissionRecord } from './records';

export const ActionType = {
  FetchUserMissionsRequested: 'FetchUserMissionsRequested',
  FetchUserMissionsSucceeded: 'FetchUserMissionsSucceeded',
  FetchUserMissionsFailed: 'FetchUserMissionsFailed',
} as const;

export const fetchUserMissionsRequested = () => ({ type: ActionType.FetchUserMissionsRequested });
export const fetchUserMissionsSucceeded = (userMissions: readonly UserMissionRecord[]) => ({
  type: ActionType.FetchUserMissionsSucceeded,
  userMissions,
});
export const fetchUserMissionsFailed = () => ({ type: ActionType.FetchUserMissionsFailed });

export type MissionListAction = ActionsOf<typeof import('./actions')>;
