import type { ActionsOf } from '@/workflow/actionsOf';

import type { FriendInvitationErrorSchema } from './records';

export const ActionType = {
  ShowFriendInvitation: 'ShowFriendInvitation',
  HideFriendInvitation: 'HideFriendInvitation',
  AcceptFriendInvitationRequest: 'AcceptFriendInvitationRequest',
  AcceptFriendInvitationFailure: 'AcceptFriendInvitationFailure',
  AcceptFriendInvitationSuccess: 'AcceptFriendInvitationSuccess',
} as const;

/** Asks a new member for the code of the friend who invited them. */
export const showFriendInvitation = () => ({ type: ActionType.ShowFriendInvitation });
export const hideFriendInvitation = () => ({ type: ActionType.HideFriendInvitation });
export const acceptFriendInvitationRequested = (invitationCode: string) => ({
  type: ActionType.AcceptFriendInvitationRequest,
  invitationCode,
});
export const acceptFriendInvitationFailed = (error?: FriendInvitationErrorSchema) => ({
  type: ActionType.AcceptFriendInvitationFailure,
  error,
});
export const acceptFriendInvitationSucceeded = () => ({ type: ActionType.AcceptFriendInvitationSuccess });

export type FriendInvitationAction = ActionsOf<typeof import('./actions')>;
