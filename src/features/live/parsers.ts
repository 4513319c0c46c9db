import { camel, wire } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';

import {
  CommentSchema,
  ConnectedLiveSchema,
  GiftSchema,
  LiveCastBegSchema,
  LiveCastSchema,
  PostedCommentSchema,
} from './records';

/** Nothing when there is no wish. */
export function parseLiveCastBeg(beg: unknown) {
  if (!beg) return null;
  const { livecast_gift_id: liveCastGiftId, ...others } = wire(beg);
  return { ...others, liveCastGiftId };
}

export const mappingRecordToUserProfileLightly = (profile: unknown) => camel(profile);

/** One live, as the service tells it everywhere. */
export function parseLiveCastResponse(cast: unknown) {
  const { beg, profile, ...others } = wire(cast);
  const caster = mappingRecordToUserProfileLightly(profile);
  return {
    ...camel(others),
    beg: parseLiveCastBeg(beg),
    profile: { ...caster, blacklistAges: caster.blacklistAges ?? [] },
  };
}

export const parseFetchLiveCastsResponse = (reply: Reply) =>
  parseRows(reply, 'livecasts', LiveCastSchema, parseLiveCastResponse).rows;

export const parseFetchGiftsResponse = (reply: Reply) =>
  parseRows(reply, 'gifts', GiftSchema, ({ image, point, ...others }) => ({
    ...others,
    image: wire(wire(image).image).url,
    coin: point,
  })).rows;

/** The live, and the way into its channel: what starting and joining answer. */
export const parseConnectedLive = (reply: Reply) =>
  parseReply(reply, ConnectedLiveSchema, ({ livecast, livecast_connection }) => ({
    liveCast: parseLiveCastResponse(livecast),
    liveCastConnection: camel(livecast_connection),
  }));

function parseLiveCommentsResponse(comment: unknown) {
  const { livecast_gift_id: liveCastGiftId, profile, ...others } = wire(comment);
  return {
    ...camel(others),
    liveCastGiftId,
    profile: profile ? mappingRecordToUserProfileLightly(profile) : undefined,
  };
}

export const parseFetchLiveCommentsResponse = (reply: Reply) =>
  parseRows(reply, 'livecast_comments', CommentSchema, parseLiveCommentsResponse);

export const parsePostCommentResponse = (reply: Reply) =>
  parseReply(reply, PostedCommentSchema, ({ livecast_comment, coin, send_beg_gift }) => ({
    comment: parseLiveCommentsResponse(livecast_comment),
    coin,
    sendBegGift: send_beg_gift,
  }));

export const parseUpdateBegResponse = (reply: Reply) =>
  parseReply(reply, LiveCastBegSchema, ({ beg }) => parseLiveCastBeg(beg));
