import type { UnknownAction } from 'redux';

import { ActionType, type LiveAction, type Post } from './actions';
import type { Comment, Gift, LiveCast, LiveCastConnection } from './records';

/** The most comments that the room keeps, and asks for. */
export const commentViewMaxCount = 30;

/** The one live room that the member has open, as its caster or as a viewer. */
export interface LiveState {
  /** Counts the beginnings and ends of visits, so that replies know theirs. */
  visit: number;
  /** A live is being started, or entered for the first time. */
  requesting: boolean;
  liveCast?: LiveCast;
  liveCastConnection?: LiveCastConnection;
  gifts: Gift[];
  giftsFailed: boolean;
  /** Newest first. */
  comments: Comment[];
  /** The own ones that are on their way, the newest last. */
  sending: Post[];
  /** The own ones that have arrived since the member came: the room tells of each, and so does its reply. */
  ownComments: Comment[];
  /** Those of them whose post is known. */
  answered: number[];
  /** The last post that failed: another object each time. */
  unsent?: { comment?: string | null };
  /** How often the caster's wish was fulfilled, and how often it changed, since the member came. */
  fulfilments: number;
  begUpdates: number;
  visibleGiftForm: boolean;
  begContentFormVisible: boolean;
  beautyFilterEnabled: boolean;
  watchCount: number;
  /** The places in the ranking that viewers hold. */
  joinedMemberMedals: number[];
  terminated: boolean;
  forceTerminatedWarnMessage?: string;
  blockTargetUserId?: number;
}

const initialState: LiveState = {
  visit: 0,
  requesting: false,
  gifts: [],
  giftsFailed: false,
  comments: [],
  sending: [],
  ownComments: [],
  answered: [],
  fulfilments: 0,
  begUpdates: 0,
  visibleGiftForm: false,
  begContentFormVisible: false,
  beautyFilterEnabled: true,
  watchCount: 0,
  joinedMemberMedals: [],
  terminated: false,
};

/** The newest first, and each once. */
const withComment = (state: LiveState, comment: Comment, sendBegGift: boolean): LiveState => ({
  ...state,
  comments: [comment, ...state.comments.filter(({ id }) => id !== comment.id)].slice(0, commentViewMaxCount),
  fulfilments: state.fulfilments + (sendBegGift ? 1 : 0),
});

/** Whichever comes first, the room or the reply, shows it and counts. */
const withOwnComment = (state: LiveState, comment: Comment, sendBegGift: boolean): LiveState =>
  state.ownComments.some(({ id }) => id === comment.id)
    ? state
    : { ...withComment(state, comment, sendBegGift), ownComments: [...state.ownComments, comment] };

/** Whether a comment may be what has become of a post. */
export const isLike = ({ comment, liveCastGiftId }: Post, other: Comment) =>
  liveCastGiftId ? other.liveCastGiftId === liveCastGiftId : other.comment === comment;

const without = ({ sending }: LiveState, post: Post | undefined) => sending.filter((other) => other !== post);

export function liveReducer(state = initialState, unknown: UnknownAction): LiveState {
  const action = unknown as LiveAction;
  switch (action.type) {
    case ActionType.ResetLive:
      return { ...initialState, visit: state.visit + 1 };
    case ActionType.FetchGiftsRequested:
      return { ...state, giftsFailed: false };
    case ActionType.FetchGiftsSucceeded:
      return { ...state, gifts: action.gifts, giftsFailed: false };
    case ActionType.FetchGiftsFailed:
      return { ...state, giftsFailed: true };
    case ActionType.FetchCommentsSucceeded:
      return { ...state, comments: action.comments.slice(0, commentViewMaxCount) };
    case ActionType.AddCommentsRequested: {
      const { comment, sendBegGift, isOwn } = action;
      if (!isOwn) return withComment(state, comment, sendBegGift);
      const next = withOwnComment(state, comment, sendBegGift);
      if (next === state) return state;
      return {
        ...next,
        sending: without(
          state,
          state.sending.find((post) => isLike(post, comment)),
        ),
      };
    }
    case ActionType.PostCommentsRequested:
      return { ...state, sending: [...state.sending, action.post] };
    case ActionType.PostCommentsSucceeded:
      return {
        ...withOwnComment(state, action.comment, action.sendBegGift),
        sending: without(state, action.post),
        answered: [...state.answered, action.comment.id],
      };
    case ActionType.PostCommentsFailed:
      return { ...state, sending: without(state, action.post), unsent: { comment: action.post.comment } };
    case ActionType.StartLiveRequested:
    case ActionType.JoinLiveRequested:
      return { ...state, requesting: !state.liveCast };
    case ActionType.StartLiveSucceeded:
    case ActionType.JoinLiveSucceeded: {
      const { liveCast, liveCastConnection } = action;
      return { ...state, requesting: false, liveCast, liveCastConnection };
    }
    case ActionType.StartLiveFailed:
    case ActionType.JoinLiveFailed:
      return { ...state, requesting: false };
    case ActionType.ChangeGiftFormVisible:
      return { ...state, visibleGiftForm: action.visible };
    case ActionType.ChangeBegContentFormVisible:
      return { ...state, begContentFormVisible: action.visible };
    case ActionType.SetLiveBeautyFilter:
      return { ...state, beautyFilterEnabled: action.enabled };
    case ActionType.UpdateLiveInfoRequested: {
      const { watchCount, joinedMemberMedals } = action;
      return { ...state, watchCount, joinedMemberMedals };
    }
    case ActionType.UpdateLiveBegSucceeded:
      if (!state.liveCast) return state;
      return {
        ...state,
        liveCast: { ...state.liveCast, beg: action.beg },
        begUpdates: state.begUpdates + 1,
      };
    case ActionType.TerminateLiveRequested: {
      // It may be told more than once, and only the first one knows why.
      if (state.terminated) return state;
      const { forceTerminatedWarnMessage, blockTargetUserId } = action;
      return { ...state, terminated: true, forceTerminatedWarnMessage, blockTargetUserId };
    }
    case ActionType.RemoveBlockedUserComment:
      return {
        ...state,
        comments: state.comments.filter(({ profile }) => profile?.userId !== action.blockTargetUserId),
      };
    default:
      return state;
  }
}
