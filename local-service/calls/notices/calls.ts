/*
 * Lists the bulletin's notices, tells the text of a single one and records what a member has read.
 * The full list and the urgent one share a builder, so they page and count alike and differ just
 * in the notices handed to it. Read state is kept by world.bulletin for each member: opening a
 * notice's content or reading all sets it, listing doesn't. Urgent notices are also settled
 * separately, by a last id for each of two kinds.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { created, done, errorCode, ok, Refusal } from '../../core/reply.ts';
import type { Done } from '../../core/reply.ts';
import { inJapan } from '../../core/times.ts';
import type { Notice } from '../../world/bulletin.ts';

const pageSize = 20;

interface NoticeRow {
  notification_id: number;
  title: string | null;
  notice_type: string | null;
  created_at: string | null;
  notification_type: Notice['kind'];
  read: boolean;
  label_type: string | null;
  from_system: boolean;
}

/**
 * Gives the title in the request's language but not the body, which comes from the contents call.
 * A notice without a time of its own is dated by the creation of the member's account.
 */
const row = ({ me, world, language }: MemberRequest, notice: Notice): NoticeRow => ({
  notification_id: notice.id,
  title: notice.title[language],
  notice_type: notice.isUrgent ? 'emergency' : 'normal',
  created_at: inJapan(notice.at ?? me.createdAt),
  notification_type: notice.kind,
  read: world.bulletin.isRead(notice, me.id),
  label_type: null,
  from_system: true,
});

/**
 * unread_count is taken over all notices passed in, not over the page: with 45 notices of which 30
 * are unread, it says 30 on each page.
 */
function list(request: MemberRequest, notices: Notice[]) {
  const { me, world, query } = request;
  return ok({
    result: true,
    message: '',
    unread_count: notices.filter((notice) => !world.bulletin.isRead(notice, me.id)).length,
    badge_count: 0,
    loaded_page_index: pageNumber(query),
    notifications: pageOf(notices, query, pageSize).map((notice) => row(request, notice)),
  });
}

const readNotices = memberCall('GET', '/v1/users/notifications', 'query', (request) =>
  list(request, request.world.bulletin.all()),
);

const readAll = memberCall('POST', '/v1/users/notifications/read_all', 'body', ({ me, world }) => {
  for (const notice of world.bulletin.all()) world.bulletin.read(notice, me.id);
  return created<Done>({ result: true, message: '' });
});

const readContent = memberCall('POST', '/v1/users/notifications/contents', 'body', (request) => {
  const { me, world, body, language } = request;
  // The lookup takes the id together with the type, and a missing id is looked up as 0. The notice
  // is marked read only once it has been found.
  const notice = world.bulletin.find(body.number('notification_id') ?? 0, body.text('notification_type'));
  if (!notice) throw new Refusal('missing', errorCode.notFound, 404);
  world.bulletin.read(notice, me.id);
  return ok({
    result: true,
    message: '',
    notification: {
      title: notice.title[language],
      body: notice.body[language],
      created_at: inJapan(notice.at ?? me.createdAt),
    },
  });
});

const readUrgent = memberCall('GET', '/v1/users/emergency_notifications', 'query', (request) =>
  list(request, request.world.bulletin.urgent(request.me.id)),
);

const settleUrgent = memberCall(
  'POST',
  '/v1/users/emergency_notifications/mark_skip',
  'body',
  ({ me, world, body }) => {
    // Each kind is settled with its own last id. A missing field is passed on as 0, so a client
    // may send just one of the two.
    world.bulletin.settle(me.id, 'common', body.number('last_id_common_notice') ?? 0);
    world.bulletin.settle(me.id, 'user', body.number('last_id_user_notice') ?? 0);
    return done();
  },
);

export const noticeCalls = [readNotices, readAll, readContent, readUrgent, settleUrgent];
