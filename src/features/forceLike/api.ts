import { parsePage, relatedMemberRecord } from '@/api/relatedMembers';
import type { Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const ForceLikeRecordSchema = relatedMemberRecord('ForceLikeRecord');

export const getForceLikeList = () => memberRequest({ path: '/v3/users/opp/profiles/suggest', quiet: true });

export const parsedForceLikeListResponse = (reply: Reply) => parsePage(reply, ForceLikeRecordSchema);
