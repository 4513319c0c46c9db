/** What the service's sockets send. Room names and member keys open rooms to whoever knows them: never log them. */
import { z } from 'zod';

import { record } from '@/api/record';

/**
 * `as const` keeps the literals, so `z.enum` below checks against exactly these strings and the
 * inferred type is their union. A kind missing here fails the whole message.
 */
export const messageTypes = [
  'text',
  'photo',
  'appointment',
  'voice_call',
  'video_call',
  'instant_date',
  'instant_date_message',
  'instant_date_image',
  'gift',
  'gift_message',
] as const;

/**
 * A nullable field must be present, if only as null; `match_id` alone may also be left out. So a
 * message without the key `gift_id` fails, while one with `gift_id: null` passes.
 */
export const SocketMessageType = record('SocketMessage', () =>
  z.object({
    content: z.string().nullable(),
    created_at: z.string(),
    fromID: z.number(),
    id: z.number(),
    image_url: z.string().nullable(),
    is_blur: z.boolean(),
    message_type: z.enum(messageTypes),
    option_id: z.number().nullable(),
    timedays: z.number().nullable(),
    timestamp: z.number().nullable(),
    match_id: z.number().nullish(),
    gift_id: z.number().nullable(),
  }),
);
/**
 * `schema` is a function, hence the `ReturnType`. The type may share the constant's name because
 * types and values have separate namespaces.
 */
export type SocketMessageType = z.infer<ReturnType<typeof SocketMessageType.schema>>;

/** A message of the member's own room: the counts that changed, and only those. */
export const LastMessage = record('LastMessage', () =>
  z.object({
    room: z.string(),
    timestamp: z.number(),
    newMessage: z.number().optional(),
    newVisitor: z.number().optional(),
    newRelation: z.number().optional(),
    newNotification: z.number().optional(),
    newsFlash: z.boolean().optional(),
    message: SocketMessageType.schema().optional(),
  }),
);
export type LastMessage = z.infer<ReturnType<typeof LastMessage.schema>>;

/**
 * Demands both keys with null in them, so a notice that names a real profile doesn't pass.
 */
const nobody = () => z.object({ user_id: z.null(), name: z.null() });

export const LastComment = record('LastComment', () =>
  z.object({
    room: z.string(),
    created_at: z.string(),
    comment: z.object({
      id: z.number(),
      comment_type: z.string(),
      comment: z.string(),
      livecast_gift_id: z.number().nullable(),
      profile: z.object({ user_id: z.number(), name: z.string() }),
    }),
    send_beg_gift: z.boolean(),
  }),
);

/**
 * Shape shared by notices that come as comments nobody wrote: id, time, gift and profile must be
 * null. What tells them apart is the literal in `comment.comment_type`, and `T` keeps the type of
 * the payload in `comment.comment`.
 */
const liveNotice = <T extends z.ZodType>(commentType: string, comment: T) =>
  z.object({
    room: z.string(),
    created_at: z.null(),
    comment: z.object({
      id: z.null(),
      comment_type: z.literal(commentType),
      comment,
      livecast_gift_id: z.null(),
      profile: nobody(),
    }),
  });

/**
 * `extend` adds `badge_members` at the top, beside `room`, not inside `comment`. A count of 12
 * arrives as `comment_type: 'connection_count', comment: 12`.
 */
export const LiveInfo = record('LiveInfo', () =>
  liveNotice('connection_count', z.number()).extend({ badge_members: z.array(z.number()) }),
);
export const LiveTerminatedInfo = record('LiveTerminatedInfo', () => liveNotice('end_of_delivery', z.null()));
/**
 * Carries text where the plain end carries null, so neither schema accepts the other's payload.
 */
export const LiveForceTerminatedInfo = record('LiveForceTerminatedInfo', () =>
  liveNotice('force_end_of_delivery', z.string()),
);

/**
 * Here the literal stands in `type` at the top, not in `comment.comment_type`.
 */
export const LiveBlockUserInfo = record('LiveBlockUserInfo', () =>
  z.object({
    room: z.string(),
    livecast_user_id: z.number(),
    created_at: z.string(),
    type: z.literal('livecast_block'),
    block: z.object({ user_id: z.number() }),
  }),
);

export const LiveUpdateBegInfo = record('LiveUpdateBegInfo', () =>
  z.object({
    room: z.string(),
    livecast_user_id: z.number(),
    created_at: z.string(),
    type: z.literal('update_beg'),
    message: z.string(),
    beg: z.object({ id: z.number(), content: z.string(), livecast_gift_id: z.number() }),
  }),
);

/** A live that begins or ends, as the room of all lives tells it; whatever is no beginning is an end. */
export const LiveNews = record('LiveNews', () =>
  z.object({
    type: z.string().optional(),
    unique_key: z.string().optional(),
    profile: z
      .object({ user_id: z.number(), name: z.string(), age: z.number(), prof_address: z.string().nullable() })
      .optional(),
  }),
);
