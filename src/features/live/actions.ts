import type { ActionsOf } from '@/workflow/actionsOf';

import type { Comment, Gift, LiveCast, LiveCastBeg, LiveCastConnection } from './records';

export const ActionType = {
  ResetLive: 'ResetLive',
  FetchGiftsRequested: 'FetchGiftsRequested',
  FetchGiftsSucceeded: 'FetchGiftsSucceeded',
  FetchGiftsFailed: 'FetchGiftsFailed',
  FetchCommentsRequested: 'FetchCommentsRequested',
  FetchCommentsSucceeded: 'FetchCommentsSucceeded',
  PostCommentsRequested: 'PostCommentsRequested',
  PostCommentsSucceeded: 'PostCommentsSucceeded',
  PostCommentsFailed: 'PostCommentsFailed',
  StartLiveRequested: 'StartLiveRequested',
  StartLiveSucceeded: 'StartLiveSucceeded',
  StartLiveFailed: 'StartLiveFailed',
  LeaveLiveRequested: 'LeaveLiveRequested',
  JoinLiveRequested: 'JoinLiveRequested',
  JoinLiveSucceeded: 'JoinLiveSucceeded',
  JoinLiveFailed: 'JoinLiveFailed',
  ChangeGiftFormVisible: 'ChangeGiftFormVisible',
  AddCommentsRequested: 'AddCommentsRequested',
  UpdateLiveInfoRequested: 'UpdateLiveInfoRequested',
  TerminateLiveRequested: 'TerminateLiveRequested',
  UpdateLiveBegRequested: 'UpdateLiveBegRequested',
  UpdateLiveBegSucceeded: 'UpdateLiveBegSucceeded',
  ChangeBegContentFormVisible: 'ChangeBegContentFormVisible',
  SetLiveBeautyFilter: 'SetLiveBeautyFilter',
  BlockLiveRequested: 'BlockLiveRequested',
  BlockLiveSucceeded: 'BlockLiveSucceeded',
  RemoveBlockedUserComment: 'RemoveBlockedUserComment',
} as const;

/** A visit of the room begins or ends. Replies of an earlier one change nothing but the coins. */
export const resetLive = () => ({ type: ActionType.ResetLive });

export const fetchGiftsRequested = () => ({ type: ActionType.FetchGiftsRequested });
export const fetchGiftsSucceeded = (gifts: Gift[]) => ({ type: ActionType.FetchGiftsSucceeded, gifts });
export const fetchGiftsFailed = () => ({ type: ActionType.FetchGiftsFailed });

/** What was missed while the line was cut. */
export const fetchCommentsRequested = (uniqueKey: string) => ({
  type: ActionType.FetchCommentsRequested,
  uniqueKey,
});
export const fetchCommentsSucceeded = (comments: Comment[]) => ({
  type: ActionType.FetchCommentsSucceeded,
  comments,
});

/** A text, or a gift. */
export type Post = Pick<Comment, 'comment' | 'liveCastGiftId'>;

/** `showPurchaseCoinAlert` speaks in place of the usual alert when the coins don't suffice. */
export const postCommentRequested = (uniqueKey: string, post: Post, showPurchaseCoinAlert?: () => void) => ({
  type: ActionType.PostCommentsRequested,
  uniqueKey,
  post,
  showPurchaseCoinAlert,
});
/** What has become of a post. Without `coin`, the balance comes with the own profile. */
export const postCommentSucceeded = (post: Post, comment: Comment, sendBegGift: boolean, coin?: number) => ({
  type: ActionType.PostCommentsSucceeded,
  post,
  comment,
  sendBegGift,
  coin,
});
export const postCommentFailed = (post: Post) => ({ type: ActionType.PostCommentsFailed, post });

export const startLiveRequested = (begContent: string, begGiftId: number) => ({
  type: ActionType.StartLiveRequested,
  begContent,
  begGiftId,
});
export const startLiveSucceeded = (liveCast: LiveCast, liveCastConnection: LiveCastConnection) => ({
  type: ActionType.StartLiveSucceeded,
  liveCast,
  liveCastConnection,
});
export const startLiveFailed = () => ({ type: ActionType.StartLiveFailed });

/** Whoever is live ends it for everybody, and is told when that fails: `isEnd`. */
export const leaveLiveRequested = (uniqueKey: string, isEnd = false) => ({
  type: ActionType.LeaveLiveRequested,
  uniqueKey,
  isEnd,
});

/** Also after the line was cut. `onPressAlertButton` leads out of a room that can't be entered. */
export const joinLiveRequested = (uniqueKey: string, onPressAlertButton: () => void) => ({
  type: ActionType.JoinLiveRequested,
  uniqueKey,
  onPressAlertButton,
});
export const joinLiveSucceeded = (liveCast: LiveCast, liveCastConnection: LiveCastConnection) => ({
  type: ActionType.JoinLiveSucceeded,
  liveCast,
  liveCastConnection,
});
export const joinLiveFailed = () => ({ type: ActionType.JoinLiveFailed });

export const changeGiftFormVisible = (visible: boolean) => ({
  type: ActionType.ChangeGiftFormVisible,
  visible,
});
export const changeBegContentFormVisible = (visible: boolean) => ({
  type: ActionType.ChangeBegContentFormVisible,
  visible,
});
export const setLiveBeautyFilter = (enabled: boolean) => ({
  type: ActionType.SetLiveBeautyFilter,
  enabled,
});

export const addCommentRequest = (comment: Comment, sendBegGift: boolean, isOwn = false) => ({
  type: ActionType.AddCommentsRequested,
  comment,
  sendBegGift,
  isOwn,
});
export const updateLiveInfo = (watchCount: number, joinedMemberMedals: number[]) => ({
  type: ActionType.UpdateLiveInfoRequested,
  watchCount,
  joinedMemberMedals,
});
/** With the service's reason when it ended the live itself, or with whom the caster has blocked. */
export const terminateLive = (forceTerminatedWarnMessage?: string, blockTargetUserId?: number) => ({
  type: ActionType.TerminateLiveRequested,
  forceTerminatedWarnMessage,
  blockTargetUserId,
});

/** Only what is given changes. */
export const updateBegRequested = (uniqueKey: string, begContent?: string, begGiftId?: number) => ({
  type: ActionType.UpdateLiveBegRequested,
  uniqueKey,
  begContent,
  begGiftId,
});
export const updateBegSucceeded = (beg: LiveCastBeg) => ({ type: ActionType.UpdateLiveBegSucceeded, beg });

export const blockLiveRequested = (uniqueKey: string, blockTargetUserId: number, blockReason: string) => ({
  type: ActionType.BlockLiveRequested,
  uniqueKey,
  blockTargetUserId,
  blockReason,
});
export const blockLiveSucceeded = (blockTargetUserId: number) => ({
  type: ActionType.BlockLiveSucceeded,
  blockTargetUserId,
});
export const removeBlockedUserComment = (blockTargetUserId: number) => ({
  type: ActionType.RemoveBlockedUserComment,
  blockTargetUserId,
});

export type LiveAction = ActionsOf<typeof import('./actions')>;
