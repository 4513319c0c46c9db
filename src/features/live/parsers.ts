import { camel, wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';

import { LiveCastSchema } from './records';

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
