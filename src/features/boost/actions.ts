/*
 * Builds the events of boosts: the dialog, the check of a running boost, the purchase, the prices
 * and the notice that a boost is over. A request is answered by a success or a failure of the same
 * name; the dialog and the notice have no such answers.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BoostInfo, ImpressionBoostStatusRecord } from './records';
import type { SuperBoostType } from './superBoostType';

export const ActionType = {
  ChangeBoostModalVisible: 'ChangeBoostModalVisible',
  CheckBoostStatusRequest: 'CheckBoostStatusRequest',
  CheckBoostStatusSuccess: 'CheckBoostStatusSuccess',
  CheckBoostStatusFailure: 'CheckBoostStatusFailure',
  BoostRequest: 'BoostRequest',
  BoostSuccess: 'BoostSuccess',
  BoostFailure: 'BoostFailure',
  BoostInfoRequest: 'BoostInfoRequest',
  BoostInfoSuccess: 'BoostInfoSuccess',
  BoostInfoFailure: 'BoostInfoFailure',
  DisplayedFinishModalRequest: 'DisplayedFinishModalRequest',
} as const;

/** Opens the boost dialog, or closes it. A button says which, so that its second press doesn't undo the first one. */
export const changeBoostModalVisible = (show?: boolean) => ({
  type: ActionType.ChangeBoostModalVisible,
  show,
});
export const checkBoostStatusRequested = () => ({ type: ActionType.CheckBoostStatusRequest });
/**
 * The record may be missing, as a member without a boost has none.
 */
export const checkBoostStatusSucceeded = (impressionBoostStatus?: ImpressionBoostStatusRecord) => ({
  type: ActionType.CheckBoostStatusSuccess,
  impressionBoostStatus,
});
export const checkBoostStatusFailed = () => ({ type: ActionType.CheckBoostStatusFailure });

/** Buys a boost. */
export const boostRequested = (superBoostType: SuperBoostType) => ({
  type: ActionType.BoostRequest,
  superBoostType,
});
/**
 * Tells nothing about the boost itself: when it starts and ends comes with
 * checkBoostStatusSucceeded.
 */
export const boostSucceeded = () => ({ type: ActionType.BoostSuccess });
export const boostFailed = () => ({ type: ActionType.BoostFailure });

/** Asks what boosts cost. */
export const boostInfoRequest = () => ({ type: ActionType.BoostInfoRequest, at: Date.now() });
/**
 * The normal boost comes apart from the list of super ones. The time is taken here, when the
 * action is made, so that the reducer needs no clock of its own.
 */
export const boostInfoSuccess = (normalBoost: BoostInfo, superBoosts: BoostInfo[]) => ({
  type: ActionType.BoostInfoSuccess,
  normalBoost,
  superBoosts,
  at: Date.now(),
});
export const boostInfoFailure = () => ({ type: ActionType.BoostInfoFailure });

/** The member has read that the last boost is over. */
export const displayedFinishModalRequested = () => ({ type: ActionType.DisplayedFinishModalRequest });

export type BoostAction = ActionsOf<typeof import('./actions')>;
