import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  SendDirectMessageRequest: 'SendDirectMessageRequest',
  SendDirectMessageFailure: 'SendDirectMessageFailure',
  SendDirectMessageSuccess: 'SendDirectMessageSuccess',
  ResetDirectMessage: 'ResetDirectMessage',
} as const;

/** Opens a chat with a member who hasn't liked back. `genreId`: through which genre the member was found. */
export const sendDirectMessageRequested = (targetUserId: number, genreId?: number) => ({
  type: ActionType.SendDirectMessageRequest,
  targetUserId,
  genreId,
});
/** Without a member, the latest request is meant. */
export const sendDirectMessageSucceeded = (roomId: string, targetUserId?: number) => ({
  type: ActionType.SendDirectMessageSuccess,
  roomId,
  targetUserId,
});
export const sendDirectMessageFailed = (error?: Failure, targetUserId?: number) => ({
  type: ActionType.SendDirectMessageFailure,
  error,
  targetUserId,
});
export const resetDirectMessage = () => ({ type: ActionType.ResetDirectMessage });

export type DirectMessageAction = ActionsOf<typeof import('./actions')>;
