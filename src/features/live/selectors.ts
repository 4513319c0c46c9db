import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';

export const visitSelector = (state: RootState) => state.live.visit;
export const requestingSelector = (state: RootState) => state.live.requesting;
export const liveCastSelector = (state: RootState) => state.live.liveCast;
/**
 * From the moment in which she asks to go live until she has left the room: nothing may cover it meanwhile that she didn't
 * ask for. Only women cast.
 */
export const isInOwnLiveSelector = (state: RootState) =>
  myProfileGenderSelector(state) === Gender.Woman && (requestingSelector(state) || !!liveCastSelector(state));
export const liveCastConnectionSelector = (state: RootState) => state.live.liveCastConnection;
export const begContentSelector = (state: RootState) => state.live.liveCast?.beg?.content;
export const begGiftIdSelector = (state: RootState) => state.live.liveCast?.beg?.liveCastGiftId;
export const giftsSelector = (state: RootState) => state.live.gifts;
export const giftsFailedSelector = (state: RootState) => state.live.giftsFailed;
export const commentsSelector = (state: RootState) => state.live.comments;
export const ownCommentsSelector = (state: RootState) => state.live.ownComments;
export const answeredSelector = (state: RootState) => state.live.answered;
export const sendingSelector = (state: RootState) => state.live.sending;
export const unsentSelector = (state: RootState) => state.live.unsent;
/** How often the wish was fulfilled: each higher number is a reason to celebrate. */
export const fulfilmentsSelector = (state: RootState) => state.live.fulfilments;
export const begUpdatesSelector = (state: RootState) => state.live.begUpdates;
export const visibleGiftFormSelector = (state: RootState) => state.live.visibleGiftForm;
export const begContentFormVisibleSelector = (state: RootState) => state.live.begContentFormVisible;
export const beautyFilterEnabledSelector = (state: RootState) => state.live.beautyFilterEnabled;
export const watchCountSelector = (state: RootState) => state.live.watchCount;
export const joinedMemberMedalsSelector = (state: RootState) => state.live.joinedMemberMedals;
export const terminatedSelector = (state: RootState) => state.live.terminated;
export const forceTerminatedWarnMessageSelector = (state: RootState) => state.live.forceTerminatedWarnMessage;
export const blockTargetUserIdSelector = (state: RootState) => state.live.blockTargetUserId;
