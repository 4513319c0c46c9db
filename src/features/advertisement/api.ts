import { camel, wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { AdvertisementsSchema, type AdvType } from './records';

export const getAdvertisements = (advType: AdvType) =>
  memberRequest({ path: '/v1/others/get_advertisements', query: { adv_type: advType }, quiet: true });

export const parseAdsDictionary = (ads: unknown): Record<string, unknown> =>
  Object.fromEntries(Object.entries(wire(ads)).map(([key, ad]) => [key, camel(ad)]));

/** One advertisement that is no proper one takes the others with it: the service means them as a set. */
export const parseSuccessResponse = (reply: Reply) =>
  parseReply(reply, AdvertisementsSchema, (body) => ({ ...body, ads: parseAdsDictionary(body.ads) })).ads;
