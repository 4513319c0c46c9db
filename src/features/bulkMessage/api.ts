import { bodyOf, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { asItIs } from '@/features/messages/api';
import { Matches, type Matches as MatchesRow } from '@/features/messages/records';

/** The matches to whom nobody has written yet. */
export const getNewMatchingList = () => memberRequest({ path: '/v1/users/new_matching_list', quiet: true });
export const parseNewMatchingListResponse = (reply: Reply): readonly MatchesRow[] =>
  parseRows(reply, 'matchs', Matches, asItIs).rows;

export const sendBulkMessages = (targetUserIds: readonly number[], message: string) =>
  memberRequest({
    path: '/v1/users/send_bulk_messages',
    json: { target_user_ids: targetUserIds.join(','), message },
    tokenIn: 'body',
    quiet: true,
  });
/** It tells nothing but a refusal. */
export const parseSendingResponse = bodyOf;
