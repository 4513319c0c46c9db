import { memberRequest, type MemberCall } from '@/api/request';

import type { Post } from './actions';
import { CommentType } from './records';
import { commentViewMaxCount } from './reducer';

/** The room tells by itself what went wrong, so its calls are quiet. The key comes from outside. */
const ofLive = (uniqueKey: string, call: Partial<MemberCall> = {}, below = '') =>
  memberRequest({ path: `/v1/livecasts/${encodeURIComponent(uniqueKey)}${below}`, quiet: true, ...call });

export const fetchGifts = () => memberRequest({ path: '/v1/livecasts/gifts', quiet: true });

/** Asked for in passing: whoever shows the list says so when it fails. */
export const fetchLiveCasts = () => memberRequest({ path: '/v1/livecasts', quiet: true });

export const startLiveCast = (begContent: string, begGiftId: number) =>
  memberRequest({
    path: '/v2/livecasts',
    query: { beg_content: begContent, beg_gift_id: begGiftId },
    json: {},
    quiet: true,
  });

export const joinLiveCast = (uniqueKey: string) => ofLive(uniqueKey);

/** A caster's leave ends her live; a viewer's takes only him out of it. */
export const leaveLiveCast = (uniqueKey: string) => ofLive(uniqueKey, { method: 'delete' });

export const fetchComments = (uniqueKey: string) =>
  ofLive(uniqueKey, { query: { count: commentViewMaxCount } }, '/comments');

export const postComments = (uniqueKey: string, { comment, liveCastGiftId }: Post) =>
  ofLive(
    uniqueKey,
    {
      json: {
        comment_type: CommentType.indexOf(liveCastGiftId ? 'gift' : 'comment'),
        comment: comment ?? undefined,
        gift_id: liveCastGiftId ?? undefined,
      },
    },
    '/comments',
  );

export const updateLiveCastBeg = (uniqueKey: string, begContent?: string, begGiftId?: number) =>
  ofLive(
    uniqueKey,
    { method: 'patch', query: { beg_content: begContent, beg_gift_id: begGiftId }, json: {} },
    '/begs',
  );

export const blockLiveCast = (uniqueKey: string, targetUserId: number, reason: string) =>
  ofLive(uniqueKey, { query: { target_user_id: targetUserId, reason }, json: {} }, '/blocks');
