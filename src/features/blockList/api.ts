/*
 * Asks for one page of the blocked members and turns the reply into flat rows, each made of the
 * item's profile with a gender and one picture added.
 */
import { Gender } from '@/api/gender';
import { camel, wire, type Wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { BlockListRecordSchema } from './records';

/** Those who have left the service have a list of their own. */
export const getBlocks = (page: number) =>
  memberRequest({ path: '/v1/users/outcomming/blocks', query: { page, user_leave: 0 }, quiet: true });

function blockedMember(item: Wire) {
  const images = Array.isArray(item.profile_images) ? item.profile_images.map(wire) : [];
  // Without a main image the first one stands in; without any, imageUrl ends as null.
  const main = images.find((image) => image.main === true)?.image_opp_profile;
  const profile = camel(item.profile);
  return {
    ...profile,
    gender: profile.sexEnum === Gender.Man ? Gender.Man : Gender.Woman,
    imageUrl: main ?? images[0]?.image_opp_profile ?? null,
  };
}

export const parseBlocksResponse = (reply: Reply) =>
  parseRows(reply, 'profiles', BlockListRecordSchema, blockedMember);
