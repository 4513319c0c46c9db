/*
 * Fetches the questions about a partner and posts the answers, both on one path. Only the
 * questions are parsed here; the reply to a save is judged by the saga.
 */
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { FeedbackContents } from './records';

const path = '/v1/users/feedback';

export const getFeedback = (targetUserId: number) =>
  memberRequest({ path, query: { target_user_id: targetUserId }, quiet: true });

export const parseFetchReviewResponse = (reply: Reply): FeedbackContents =>
  parseReply(reply, FeedbackContents, ({ contents }) => contents);

/**
 * The ids travel as one text: [11, 21] becomes '11,21'.
 */
export const postFeedback = (targetUserId: number, feedbackContentIds: readonly number[]) =>
  memberRequest({
    path,
    tokenIn: 'body',
    json: { target_user_id: targetUserId, feedback_content_ids: feedbackContentIds.join() },
    quiet: true,
  });
