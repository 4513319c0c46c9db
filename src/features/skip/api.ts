import { parsePage, relatedMemberRecord } from '@/api/relatedMembers';
import type { Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const SkipRecordSchema = relatedMemberRecord('SkipRecord');

export const getSkipList = (page: number) =>
  memberRequest({ path: '/v3/users/incomming/relations/skipped', query: { page }, quiet: true });

export const parsedSkipListResponse = (reply: Reply) => parsePage(reply, SkipRecordSchema);
