import { Gender } from '@/api/gender';
import { camel, wire, type Wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { device } from '@/platform/device/device';

import type { likeInSummaryRequested, likeRequested } from './actions';
import {
  LikeInSummarySuccessSchema,
  LikePrModalSuccess,
  LikeSuccessSchema,
  SuperLikePrModalSuccess,
} from './records';

export const postLike = ({ targetUserId, message, genreId }: ReturnType<typeof likeRequested>) =>
  memberRequest({
    path: '/v2/users/outcomming/relations/create',
    multipart: {
      target_user_id: targetUserId,
      message: message || undefined,
      genre_id: genreId || undefined,
    },
    quiet: true,
  });

export const parseSuccessResponse = (reply: Reply) => parseReply(reply, LikeSuccessSchema);

export const postLikeInSummary = ({ targetUserIds, fromWhere }: ReturnType<typeof likeInSummaryRequested>) =>
  memberRequest({
    path: '/v1/users/outcomming/relations/create_to_summarize',
    tokenIn: 'body',
    json: { target_user_ids: targetUserIds.join(), from_where: fromWhere },
    quiet: true,
  });

/** Nothing where a list should be fails the check, as it has to. */
const each = (list: unknown, read: (item: Wire) => unknown) =>
  Array.isArray(list) ? list.map((item) => read(wire(item))) : undefined;

export const parseInSummarySuccessResponse = (reply: Reply) =>
  parseReply(reply, LikeInSummarySuccessSchema, ({ relations }) => ({ relations: each(relations, camel) }));

const askForProposals = (path: string) =>
  memberRequest({
    path,
    tokenIn: 'body',
    json: { access_source: device.platformType === 'ios' ? 0 : 1 },
  });

export const postLikePrModal = () => askForProposals('/v1/users/visitors/like_pr_modal');
export const postSuperLikePrModal = () => askForProposals('/v1/users/visitors/super_like_modal');

const mainImageOf = (images: unknown) =>
  wire(each(images, (item) => item)?.find((item) => wire(item).main === true)).image;

export const parseLikePrModalSuccessResponse = (reply: Reply) =>
  parseReply(reply, LikePrModalSuccess, ({ result, message, profiles }) => ({
    result,
    message,
    profiles: each(profiles, (item) => {
      const profile = wire(item.profile);
      return {
        ...camel(profile),
        gender: profile.sex_enum === Gender.Man ? Gender.Man : Gender.Woman,
        incommingRelation: item.incomming_relation,
        imageUrl: wire(mainImageOf(item.profile_images)).was_accepted,
        blacklistAges: profile.blacklist_ages ?? [],
      };
    }),
  }));

export const parseSuperLikePrModalSuccessResponse = (reply: Reply) =>
  parseReply(reply, SuperLikePrModalSuccess, (body) => ({
    ...camel(body),
    profiles: each(body.profiles, (item) => ({ ...camel(item), blacklistAges: item.blacklist_ages ?? [] })),
  }));
