/**
 * How the service describes another member, in every list that it delivers: a summary in the item's
 * `profile`, and beside it facts about the two members' relation. "incomming" and "outcomming" are
 * the service's own spelling.
 */
import { z } from 'zod';

import { Gender } from './gender';
import { record, wire, type Wire } from './record';

const optionalText = () => z.string().nullish();

export const GeneralProfileRecord = record('GeneralProfileRecord', () =>
  z.looseObject({
    userId: z.number(),
    name: z.string(),
    gender: z.enum(Gender),
    age: z.number().nullable(),
    city: z.string().nullable(),
    height: z.number().nullable(),
    job: z.string().nullable(),
    isOnline: z.boolean(),
    isPrivate: z.boolean().optional(),
    uniqueKey: z.string().optional(),
    isYellowcard: z.boolean().optional(),
    isReadYellowcard: z.boolean().optional(),
    profileImageUrl: optionalText(),
    isManager: z.boolean().optional(),
    isDeletedUser: z.boolean().optional(),
    /** Ages to which this member doesn't want to be shown. */
    blacklistAges: z.array(z.number()).optional(),
  }),
);
export type GeneralProfileRecord = z.infer<ReturnType<typeof GeneralProfileRecord.schema>>;

export const UnparsedGeneralProfileRecord = record('UnparsedGeneralProfileRecord', () =>
  z.looseObject({
    user_id: z.number(),
    name: z.string(),
    sex_enum: z.string(),
    age: z.number().nullable(),
    prof_address: z.string().nullable(),
    height: z.number().nullable(),
    prof_job: z.string().nullable(),
    online: z.boolean(),
    is_private: z.boolean().optional(),
    unique_key: z.string().optional(),
    yellowcard: z.boolean().optional(),
    read_yellowcard: z.boolean().optional(),
    profile_image: optionalText(),
    user_manager: z.boolean().optional(),
    deleted_at: optionalText(),
    blacklist_ages: z.array(z.number()).optional(),
    tweet: optionalText(),
    opened: z.boolean().optional(),
  }),
);
export type UnparsedGeneralProfileRecord = z.infer<ReturnType<typeof UnparsedGeneralProfileRecord.schema>>;

export const UnparsedGeneralProfileArraySchema = record('UnparsedGeneralProfileArray', () =>
  z.array(UnparsedGeneralProfileRecord.schema()),
);

export const LikeAssociationWithUserRecord = record('LikeAssociationWithUserRecord', () =>
  z.looseObject({
    incomingLike: z.boolean(),
    outgoingLike: z.boolean(),
    outgoingSuperLike: z.boolean(),
    incomingRelationAt: z.string().nullable(),
    incomingRelationMessage: z.string().nullable(),
  }),
);
export type LikeAssociationWithUserRecord = z.infer<ReturnType<typeof LikeAssociationWithUserRecord.schema>>;

export const TweetRecord = record('TweetRecord', () => z.looseObject({ tweet: optionalText() }));
export type TweetRecord = z.infer<ReturnType<typeof TweetRecord.schema>>;

export const MatchAssociationWithUserRecord = record('MatchAssociationWithUserRecord', () =>
  z.looseObject({ roomId: optionalText() }),
);
export type MatchAssociationWithUserRecord = z.infer<
  ReturnType<typeof MatchAssociationWithUserRecord.schema>
>;

export const BlockAssociationWithUserRecord = record('BlockAssociationWithUserRecord', () =>
  z.looseObject({ outgoingBlock: z.boolean(), incomingBlock: z.boolean() }),
);
export type BlockAssociationWithUserRecord = z.infer<
  ReturnType<typeof BlockAssociationWithUserRecord.schema>
>;

export const LikeRateRecord = record('LikeRateRecord', () => z.looseObject({ likeRate: z.number() }));
export type LikeRateRecord = z.infer<ReturnType<typeof LikeRateRecord.schema>>;

export const IncomingRelationAssociationWithUserRecord = record(
  'IncomingRelationAssociationWithUserRecord',
  () =>
    z.looseObject({
      displayDate: optionalText(),
      displayMessage: optionalText(),
      isRead: z.boolean(),
      incomingRelationMessage: z.string().nullable(),
    }),
);
export type IncomingRelationAssociationWithUserRecord = z.infer<
  ReturnType<typeof IncomingRelationAssociationWithUserRecord.schema>
>;

/** The summary of a list item's member. The builders only rename; the caller checks what it gets. */
export function generalProfileObject(item: Wire) {
  const profile = wire(item.profile);
  return {
    userId: profile.user_id,
    name: profile.name,
    gender: profile.sex_enum,
    age: profile.age,
    city: profile.prof_address,
    height: profile.height,
    job: profile.prof_job,
    isOnline: profile.online,
    isPrivate: profile.is_private,
    uniqueKey: profile.unique_key,
    isYellowcard: profile.yellowcard,
    isReadYellowcard: profile.read_yellowcard,
    profileImageUrl: profile.profile_image,
    isManager: profile.user_manager,
    isDeletedUser: Boolean(profile.deleted_at),
    blacklistAges: profile.blacklist_ages ?? [],
  };
}

export const likeAssociationWithUserObject = (item: Wire) => ({
  incomingLike: item.incomming_relation,
  outgoingLike: Boolean(item.outcomming_relation || item.outcomming_pending_relation),
  outgoingSuperLike: Boolean(
    item.outcomming_relation_super_like || item.outcomming_pending_relation_super_like,
  ),
  incomingRelationAt: item.incomming_relation_at,
  incomingRelationMessage: item.incomming_relation_message,
});

export const tweetObject = (item: Wire) => ({ tweet: wire(item.profile).tweet });
export const matchAssociationWithUserObject = (item: Wire) => ({ roomId: item.room_id });
export const blockAssociationWithUserObject = (item: Wire) => ({
  outgoingBlock: item.outcomming_block,
  incomingBlock: item.incomming_block,
});
export const likeRateObject = (item: Wire) => ({ likeRate: item.relation_point });
export const incomingRelationhAssociationWithUserObject = (item: Wire) => ({
  displayDate: item.display_date,
  displayMessage: item.display_message,
  isRead: item.is_read,
  incomingRelationMessage: item.incomming_relation_message,
});
