/*
 * Builds the events of blocking phone numbers, a single one or many at once. Each way has a
 * request, a success and a failure of its own, which lets the sagas watch them apart, though the
 * reducer treats both alike. Only the requests carry numbers: a success doesn't tell which ones
 * were blocked.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  PostBlockPhoneRequest: 'PostBlockPhoneRequest',
  PostBlockPhoneSuccess: 'PostBlockPhoneSuccess',
  PostBlockPhoneFailure: 'PostBlockPhoneFailure',
  PostBulkBlockPhoneRequest: 'PostBulkBlockPhoneRequest',
  PostBulkBlockPhoneSuccess: 'PostBulkBlockPhoneSuccess',
  PostBulkBlockPhoneFailure: 'PostBulkBlockPhoneFailure',
} as const;

export const postBlockPhoneActionRequested = (postBlockPhoneParams: { phoneNumber: string }) => ({
  type: ActionType.PostBlockPhoneRequest,
  postBlockPhoneParams,
});
export const postBlockPhoneActionSucceeded = () => ({ type: ActionType.PostBlockPhoneSuccess });
export const postBlockPhoneActionFailed = () => ({ type: ActionType.PostBlockPhoneFailure });
export const postBulkBlockPhoneActionRequested = (postBlockPhoneNumbersParams: {
  phoneNumbers: readonly string[];
}) => ({ type: ActionType.PostBulkBlockPhoneRequest, postBlockPhoneNumbersParams });
export const postBulkBlockPhoneActionSucceeded = () => ({ type: ActionType.PostBulkBlockPhoneSuccess });
export const postBulkBlockPhoneActionFailed = () => ({ type: ActionType.PostBulkBlockPhoneFailure });

export type BlockPhoneAction = ActionsOf<typeof import('./actions')>;
