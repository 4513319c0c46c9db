import { requireRecord, UnexpectedReply, wire } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { meetUpObject, MeetUpRecordSchema, type MeetUpRecord } from '../records';

/** Whoever needs it says so when it is missing. */
export const getYourOwnPost = () => memberRequest({ path: '/v4/users/bulletin_boards/edit', quiet: true });

/** Null: the member has none. A reply that says nothing about it is a failure. */
export function parseMeetUpYourOwnPostResponse(reply: Reply): MeetUpRecord | null {
  const { response } = bodyOf(reply);
  if (response === undefined) throw new UnexpectedReply('own post');
  return response === null ? null : requireRecord(MeetUpRecordSchema, meetUpObject(wire(response), true));
}
