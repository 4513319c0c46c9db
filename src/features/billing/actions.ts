import type { ActionsOf } from '@/workflow/actionsOf';

import type { AutoChargeSetting } from './records';

export const ActionType = {
  SetVisibleLackOfPointsModal: 'SetVisibleLackOfPointsModal',
  SetIsNeedCheckLackOfPoints: 'SetIsNeedCheckLackOfPoints',
  CheckLackOfPoints: 'CheckLackOfPoints',
  FetchAutoChargeSettingRequested: 'FetchAutoChargeSettingRequested',
  FetchAutoChargeSettingSucceeded: 'FetchAutoChargeSettingSucceeded',
  FetchAutoChargeSettingFailed: 'FetchAutoChargeSettingFailed',
  UpdateAutoChargeSettingRequested: 'UpdateAutoChargeSettingRequested',
  UpdateAutoChargeSettingSucceeded: 'UpdateAutoChargeSettingSucceeded',
  UpdateAutoChargeSettingFailed: 'UpdateAutoChargeSettingFailed',
  AutoChargeRequested: 'AutoChargeRequested',
  AutoChargeSucceeded: 'AutoChargeSucceeded',
  AutoChargeFailed: 'AutoChargeFailed',
} as const;

export const setVisibleLackOfPointsModal = (isVisible: boolean) => ({
  type: ActionType.SetVisibleLackOfPointsModal,
  isVisible,
});

/** After points were spent: the next list of members that a man sees looks at his balance. */
export const setIsNeedCheckLackOfPoints = (modalType: string, isNeedCheckLackOfPoints = true) => ({
  type: ActionType.SetIsNeedCheckLackOfPoints,
  modalType,
  isNeedCheckLackOfPoints,
});
export const checkLackOfPoints = () => ({ type: ActionType.CheckLackOfPoints });

export const fetchAutoChargeSettingRequest = () => ({ type: ActionType.FetchAutoChargeSettingRequested });
export const fetchAutoChargeSettingSucceeded = (autoChargeSetting: AutoChargeSetting) => ({
  type: ActionType.FetchAutoChargeSettingSucceeded,
  autoChargeSetting,
});
export const fetchAutoChargeSettingFailed = () => ({ type: ActionType.FetchAutoChargeSettingFailed });

/** Unasked, the member hears of no failure. */
export const updateAutoChargeSettingRequest = (enabled: boolean, isUnasked = false) => ({
  type: ActionType.UpdateAutoChargeSettingRequested,
  enabled,
  isUnasked,
});
export const updateAutoChargeSettingSucceeded = (enabled: boolean) => ({
  type: ActionType.UpdateAutoChargeSettingSucceeded,
  enabled,
});
/** `isUnclear`: nobody can tell what the setting is now. */
export const updateAutoChargeSettingFailed = (isUnclear = false) => ({
  type: ActionType.UpdateAutoChargeSettingFailed,
  isUnclear,
});

/** Buys 30 points by the member's registered card. */
export const autoChargeRequest = () => ({ type: ActionType.AutoChargeRequested });
/** Some cards want to be confirmed, on a page of their own. */
export const autoChargeSucceeded = (confirmationUrl?: string) => ({
  type: ActionType.AutoChargeSucceeded,
  confirmationUrl,
});
export const autoChargeFailed = () => ({ type: ActionType.AutoChargeFailed });

export type BillingAction = ActionsOf<typeof import('./actions')>;
