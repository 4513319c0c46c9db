import type { GeneralProfileRecord } from '@/api/profileRecords';

export const ActionType = {
  UnreadLikesCountRequested: 'UnreadLikesCountRequested',
  UnreadLikesCountReceived: 'UnreadLikesCountReceived',
  UnreadLikesCountRequestFailed: 'UnreadLikesCountRequestFailed',
  SetUnreadLikesCount: 'SetUnreadLikesCount',
  SetFirstLike: 'setFirstLike',
} as const;

export const unreadLikesCountRequested = () => ({ type: ActionType.UnreadLikesCountRequested });
export const unreadLikesCountReceived = (unreadLikesCount: number) => ({
  type: ActionType.UnreadLikesCountReceived,
  unreadLikesCount,
});
export const unreadLikesCountRequestFailed = () => ({ type: ActionType.UnreadLikesCountRequestFailed });
export const setUnreadLikesCount = (unreadLikesCount: number) => ({
  type: ActionType.SetUnreadLikesCount,
  unreadLikesCount,
});
/** Who sent the member's first like ever; nothing once it has been shown. */
export const setFirstLike = (profile?: GeneralProfileRecord) => ({ type: ActionType.SetFirstLike, profile });

export type LikesAction = ReturnType<
  | typeof unreadLikesCountRequested
  | typeof unreadLikesCountReceived
  | typeof unreadLikesCountRequestFailed
  | typeof setUnreadLikesCount
  | typeof setFirstLike
>;
