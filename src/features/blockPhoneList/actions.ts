/*
 * Builds the events of the list of blocked phone numbers: loading its pages, and removing a number
 * from it. A finished removal is told in two actions, a success that ends the progress and a
 * second one that takes the row away, which is why only the latter carries the number.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BlockedPhone } from './records';

export const ActionType = {
  FetchBlockPhoneListRequest: 'FetchBlockPhoneListRequest',
  FetchBlockPhoneListSuccess: 'FetchBlockPhoneListSuccess',
  FetchBlockPhoneListFailure: 'FetchBlockPhoneListFailure',
  RefreshBlockPhoneList: 'RefreshBlockPhoneList',
  ResetBlockPhoneList: 'ResetBlockPhoneList',
  DeleteBlockedPhoneRequest: 'DeleteBlockedPhoneRequest',
  DeleteBlockedPhoneSuccess: 'DeleteBlockedPhoneSuccess',
  DeleteBlockedPhoneFailure: 'DeleteBlockedPhoneFailure',
  RemoveFromBlockPhoneList: 'RemoveFromBlockPhoneList',
} as const;

export const fetchBlockPhoneListRequested = () => ({ type: ActionType.FetchBlockPhoneListRequest });
/**
 * A sent of 0 is how the end of the list shows.
 */
export const fetchBlockPhoneListSucceeded = (blockPhoneList: readonly BlockedPhone[], sent: number) => ({
  type: ActionType.FetchBlockPhoneListSuccess,
  blockPhoneList,
  sent,
});
export const fetchBlockPhoneListFailed = () => ({ type: ActionType.FetchBlockPhoneListFailure });
/**
 * Leads to the same fetch as a request, but the reducer answers it with askedAnew instead of
 * asked.
 */
export const refreshBlockPhoneList = () => ({ type: ActionType.RefreshBlockPhoneList });
export const resetBlockPhoneList = () => ({ type: ActionType.ResetBlockPhoneList });
export const deleteBlockedPhoneRequested = (phoneNumber: string) => ({
  type: ActionType.DeleteBlockedPhoneRequest,
  phoneNumber,
});
export const deleteBlockedPhoneSucceeded = () => ({ type: ActionType.DeleteBlockedPhoneSuccess });
export const deleteBlockedPhoneFailed = () => ({ type: ActionType.DeleteBlockedPhoneFailure });
export const removeFromBlockPhoneList = (phoneNumber: string) => ({
  type: ActionType.RemoveFromBlockPhoneList,
  phoneNumber,
});

export type BlockPhoneListAction = ActionsOf<typeof import('./actions')>;
