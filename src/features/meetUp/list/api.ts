/*
 * Asks for a page of board posts with the chosen filters, and turns the reply into records with
 * the numbers needed for paging.
 */
import { requireRows, UnexpectedReply } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest, type Fields } from '@/api/request';

import { meetUpObject, MeetUpRecordSchema } from '../records';

export const getMeetUpList = (page: number, filters: Fields) =>
  memberRequest({ path: '/v3/users/bulletin_boards/', query: { page, ...filters }, quiet: true });

/** `displayCount`: how many a full page has. */
export function parseMeetUpListResponse(reply: Reply) {
  const { response, disp_count: displayCount } = bodyOf(reply);
  if (typeof displayCount !== 'number') throw new UnexpectedReply('page of posts');
  // A missing `response` counts as an empty page, whereas a missing page size is an error.
  const { rows, sent } = requireRows(MeetUpRecordSchema, response ?? [], (post) => meetUpObject(post, false));
  return { meetUpList: rows, sent, displayCount };
}
