import { parsePage, relatedMemberRecord } from '@/api/relatedMembers';
import type { Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const FromYouRecordSchema = relatedMemberRecord('FromYouRecord');

export const getFromYouList = (page: number) =>
  memberRequest({ path: '/v3/users/outcomming/relations', query: { page }, quiet: true });

export const parsedFromYouListResponse = (reply: Reply) => parsePage(reply, FromYouRecordSchema);
