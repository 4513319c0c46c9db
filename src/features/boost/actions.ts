import type { ImpressionBoostStatusRecord } from './records';

export const ActionType = {
  ChangeBoostModalVisible: 'ChangeBoostModalVisible',
  CheckBoostStatusRequest: 'CheckBoostStatusRequest',
  CheckBoostStatusSuccess: 'CheckBoostStatusSuccess',
  CheckBoostStatusFailure: 'CheckBoostStatusFailure',
} as const;

/** Opens the boost dialog, or closes it. */
export const changeBoostModalVisible = () => ({ type: ActionType.ChangeBoostModalVisible });
export const checkBoostStatusRequested = () => ({ type: ActionType.CheckBoostStatusRequest });
export const checkBoostStatusSucceeded = (impressionBoostStatus?: ImpressionBoostStatusRecord) => ({
  type: ActionType.CheckBoostStatusSuccess,
  impressionBoostStatus,
});
export const checkBoostStatusFailed = () => ({ type: ActionType.CheckBoostStatusFailure });

export type BoostAction = ReturnType<
  | typeof changeBoostModalVisible
  | typeof checkBoostStatusRequested
  | typeof checkBoostStatusSucceeded
  | typeof checkBoostStatusFailed
>;
