import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FriendInvite } from './records';

export const ActionType = {
  FetchFriendInvitesRequest: 'FetchFriendInvitesRequest',
  FetchFriendInvitesFailure: 'FetchFriendInvitesFailure',
  FetchFriendInvitesSuccess: 'FetchFriendInvitesSuccess',
  ResetFriendInvites: 'ResetFriendInvites',
} as const;

export const fetchFriendInvitesRequested = () => ({ type: ActionType.FetchFriendInvitesRequest });
export const fetchFriendInvitesFailed = (error?: Failure) => ({
  type: ActionType.FetchFriendInvitesFailure,
  error,
});
export const fetchFriendInvitesSucceeded = (friendInvites: FriendInvite) => ({
  type: ActionType.FetchFriendInvitesSuccess,
  friendInvites,
});
export const resetFriendInvites = () => ({ type: ActionType.ResetFriendInvites });

export type FriendInvitesAction = ActionsOf<typeof import('./actions')>;
