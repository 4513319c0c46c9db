import { z } from 'zod';

import {
  generalProfileObject,
  incomingRelationhAssociationWithUserObject,
  matchAssociationWithUserObject,
} from '@/api/profileRecords';
import { record, requireRows, type Wire } from '@/api/record';
import { parsePage, type Page } from '@/api/relatedMembers';
import { parseReply, requireStatus, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ProfileRecordSchema, type LikesSection } from './records';

export const getLikesList = (page: number) =>
  memberRequest({ path: '/v6/users/incomming/relations/', query: { page, except_skipped: 1 }, quiet: true });

const receivedLikeObject = (item: Wire) => ({
  ...generalProfileObject(item),
  ...matchAssociationWithUserObject(item),
  ...incomingRelationhAssociationWithUserObject(item),
});

/** The heading stands beside the likes, which are checked one by one. */
const LikesRecordSchema = record('LikesSection', () =>
  z.object({ sectionType: z.string(), profiles: z.array(z.unknown()) }),
);

/** A page of sections; `sent` counts likes, not sections. */
export function parseLikesListResponse(reply: Reply): Page<LikesSection> {
  const { rows, displayCount } = parsePage(reply, LikesRecordSchema, (section) => ({
    sectionType: section.section_type,
    profiles: section.profiles,
  }));
  const sections = rows.map(({ sectionType, profiles }) => ({
    sectionType,
    likes: requireRows(ProfileRecordSchema, profiles, receivedLikeObject),
  }));
  return {
    displayCount,
    rows: sections.map(({ sectionType, likes }) => ({ sectionType, data: likes.rows })),
    sent: sections.reduce((sum, { likes }) => sum + likes.sent, 0),
  };
}

const UnreadLikesCountSchema = record('UnreadLikesCount', () =>
  z.object({ unreadRelationsCount: z.number() }),
);

export const getUnreadLikesCount = () =>
  memberRequest({ path: '/v1/users/incomming/relations/unread_count', quiet: true });

export const parseUnreadLikesCountResponse = (reply: Reply): number =>
  parseReply(reply, UnreadLikesCountSchema).unreadRelationsCount;

export const postAllRead = () =>
  memberRequest({ path: '/v1/users/incomming/relations/read_all', json: {}, tokenIn: 'body' });

export const postSkip = (targetUserId: number) =>
  memberRequest({ path: '/v2/users/incomming/relations/skip', multipart: { target_user_id: targetUserId } });

/** Both calls above count as done only when the service says "created". */
export function requireCreated(reply: Awaited<ReturnType<typeof postSkip>>): void {
  requireSuccess(reply);
  requireStatus(201, reply);
}
