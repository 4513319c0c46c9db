/** The messages of a chat room and what the service answers about them, spelt as it spells them. */
import { z } from 'zod';

import { record } from '@/api/record';
import { messageTypes } from '@/realtime/records';

export const ChatMessage = record('ChatMessage', () =>
  z.object({
    id: z.number(),
    room_id: z.string(),
    sender_user_id: z.number(),
    receiver_user_id: z.number(),
    type: z.enum(messageTypes),
    /** A text or a notice; of photos the address, and once they are deleted a notice. */
    content: z.string().nullable(),
    created_at: z.string(),
    deleted_at: z.string().nullable(),
    /** By the receiver. */
    is_read: z.boolean(),
    /** Hidden from this member, whose plan doesn't include it. */
    is_blur: z.boolean(),
    /** Of an "appointment". */
    option_id: z.number().nullable(),
    gift_id: z.number().nullable(),
  }),
);
export type ChatMessage = z.infer<ReturnType<typeof ChatMessage.schema>>;

export const PostChatMessageSucceeded = record('PostChatMessageSucceeded', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    /** Where a photo lies now; empty for everything else. */
    image_url: z.string(),
    point: z.number(),
    message_id: z.number(),
    gift_id: z.number().nullable(),
    /** What the member has left. */
    coin: z.number(),
  }),
);
export type PostChatMessageSucceeded = z.infer<ReturnType<typeof PostChatMessageSucceeded.schema>>;

/** What comes with a page of messages. */
export const ChatMessagesPage = record('ChatMessagesPage', () =>
  z.object({ result: z.literal(true), loaded_page_index: z.number() }),
);

export const ReadCheckersStatus = record('ReadCheckersStatus', () =>
  z.object({
    result: z.literal(true),
    /** The member may see what the partner has read. */
    read_checker_user: z.boolean(),
  }),
);

/** How a man without a plan pays for each of his messages. */
export const UserSendingMessageCondition = record('UserSendingMessageCondition', () =>
  z.object({
    id: z.number(),
    userId: z.number(),
    /** What one message costs. */
    point: z.number(),
    /** He wants to confirm each time. */
    askEveryTime: z.boolean(),
    enabled: z.boolean(),
  }),
);
export type UserSendingMessageCondition = z.infer<ReturnType<typeof UserSendingMessageCondition.schema>>;
