import { parseRecord, wire } from '@/api/record';
import type { RoomMessage } from '@/realtime/connection';
import {
  LastComment,
  LiveBlockUserInfo,
  LiveForceTerminatedInfo,
  LiveInfo,
  LiveUpdateBegInfo,
} from '@/realtime/records';

import {
  addCommentRequest,
  removeBlockedUserComment,
  terminateLive,
  updateBegSucceeded,
  updateLiveInfo,
  type LiveAction,
} from './actions';

/** What a message of the live's room means to this member; nothing when it is none of theirs, or can't be read. */
export function liveActionOf(message: RoomMessage, room: string, myUserId: number): LiveAction | undefined {
  if ((message.room ?? room) !== room) return undefined;
  if (message.type === 'livecast_block') {
    const block = parseRecord(LiveBlockUserInfo, message)?.block;
    if (!block) return undefined;
    return block.user_id === myUserId
      ? terminateLive(undefined, myUserId)
      : removeBlockedUserComment(block.user_id);
  }
  if (message.type === 'update_beg') {
    const news = parseRecord(LiveUpdateBegInfo, message);
    // The caster has her own change from the reply.
    if (!news || news.livecast_user_id === myUserId) return undefined;
    const { id, content, livecast_gift_id: liveCastGiftId } = news.beg;
    return updateBegSucceeded({ id, content, liveCastGiftId });
  }
  switch (wire(message.comment).comment_type) {
    case undefined:
      return undefined;
    case 'connection_count': {
      const info = parseRecord(LiveInfo, message);
      return info && updateLiveInfo(info.comment.comment, info.badge_members);
    }
    // Nothing else in it counts, and an end that can't be read would be the worst of all.
    case 'end_of_delivery':
      return terminateLive();
    case 'force_end_of_delivery':
      return terminateLive(parseRecord(LiveForceTerminatedInfo, message)?.comment.comment);
    default:
      return commentOf(message, myUserId);
  }
}

function commentOf(message: RoomMessage, myUserId: number): LiveAction | undefined {
  const news = parseRecord(LastComment, message);
  if (!news) return undefined;
  const { id, comment_type: commentType, comment, livecast_gift_id: liveCastGiftId, profile } = news.comment;
  const author = { userId: profile.user_id, name: profile.name };
  return addCommentRequest(
    { id, commentType, comment, liveCastGiftId, profile: author },
    news.send_beg_gift,
    author.userId === myUserId,
  );
}
