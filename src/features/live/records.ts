import { z } from 'zod';

import { record } from '@/api/record';

/** What a viewer can give. */
export const GiftSchema = record('Gift', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    image: z.string(),
    coin: z.number(),
    /** What the room plays for it. */
    effect: z.string().nullable(),
  }),
);
export type Gift = z.infer<ReturnType<typeof GiftSchema.schema>>;

/** A caster, or who wrote a comment. */
const UserProfileLightlySchema = record('UserProfileLightly', () =>
  z.object({
    userId: z.number(),
    name: z.string(),
    sexEnum: z.string(),
    age: z.number(),
    profAddress: z.string().nullable(),
    height: z.number().nullable(),
    profJob: z.string().nullable(),
    online: z.boolean(),
    uniqueKey: z.string(),
    yellowcard: z.boolean(),
    readYellowcard: z.boolean(),
    profileImage: z.string().nullable(),
    userManager: z.boolean(),
    deletedAt: z.null(),
    /** The ages of members from whom this one hides. */
    blacklistAges: z.array(z.number()).optional(),
  }),
);
export type UserProfileLightly = z.infer<ReturnType<typeof UserProfileLightlySchema.schema>>;

/** What a caster wishes for: some words, and a gift. */
export const LiveCastBegSchema = record('LiveCastBeg', () =>
  z.object({ id: z.number(), content: z.string(), liveCastGiftId: z.number() }),
);
export type LiveCastBeg = z.infer<ReturnType<typeof LiveCastBegSchema.schema>>;

export const LiveCastSchema = record('LiveCast', () =>
  z.object({
    id: z.number(),
    /** Names the live in the service's paths, its channel and its room. */
    uniqueKey: z.string(),
    startAt: z.string(),
    endAt: z.string(),
    beg: LiveCastBegSchema.schema().nullable(),
    profile: UserProfileLightlySchema.schema(),
  }),
);
export type LiveCast = z.infer<ReturnType<typeof LiveCastSchema.schema>>;

/** What it takes to enter a live's channel. */
const LiveCastConnectionSchema = record('LiveCastConnection', () =>
  z.object({ id: z.number(), role: z.string(), token: z.string(), appId: z.string() }),
);
export type LiveCastConnection = z.infer<ReturnType<typeof LiveCastConnectionSchema.schema>>;

/** The service writes the kind of a comment as a word, and reads it as its place here. */
export const CommentType = ['comment', 'gift'] as const;

export const CommentSchema = record('Comment', () =>
  z.object({
    id: z.number(),
    commentType: z.string(),
    /** A gift's is a line with places for the sender's name and the picture. */
    comment: z.string().nullish(),
    liveCastGiftId: z.number().nullish(),
    /** Sockets tell no more about the author. */
    profile: z.object({ userId: z.number(), name: z.string() }).optional(),
  }),
);
export type Comment = z.infer<ReturnType<typeof CommentSchema.schema>>;

/** A live that the member has started or entered. */
export const ConnectedLiveSchema = record('ConnectedLive', () =>
  z.object({ liveCast: LiveCastSchema.schema(), liveCastConnection: LiveCastConnectionSchema.schema() }),
);

export const PostedCommentSchema = record('PostedComment', () =>
  z.object({ comment: CommentSchema.schema(), coin: z.number(), sendBegGift: z.boolean() }),
);
