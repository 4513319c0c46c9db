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

export type MissionListAction = ReturnType<
  typeof fetchUserMissionsRequested | typeof fetchUserMissionsSucceeded | typeof fetchUserMissionsFailed
>;
