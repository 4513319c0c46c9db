export const ActionType = { ShowFriendInvitation: 'ShowFriendInvitation' } as const;

/** Asks a new member for the code of the friend who invited them. */
export const showFriendInvitation = () => ({ type: ActionType.ShowFriendInvitation });
