import { Gender } from '@/api/gender';
import { camel, wire, type Wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { HiddenMessageUserSchema } from './records';

const path = '/v1/users/outcomming/displays';

export const getHiddenUsers = (page: number) =>
  memberRequest({ path, query: { page, user_leave: 0 }, quiet: true });

/** The main picture, unless it has no address: then the first one. */
function pictureOf(images: unknown) {
  const pictures = Array.isArray(images) ? images.map(wire) : [];
  return pictures.find(({ main }) => main)?.image_opp_profile || (pictures[0]?.image_opp_profile ?? null);
}

const hiddenUser = (row: Wire) => ({
  ...camel(row.profile),
  gender: wire(row.profile).sex_enum === Gender.Man ? Gender.Man : Gender.Woman,
  isYellowcard: wire(row.profile).yellowcard,
  isReadYellowcard: wire(row.profile).read_yellowcard,
  imageUrl: pictureOf(row.profile_images),
  roomId: row.room_id,
  incomingBlock: row.incomming_block,
});
export const parseHiddenUsersResponse = (reply: Reply) =>
  parseRows(reply, 'profiles', HiddenMessageUserSchema, hiddenUser);

export const unhideUser = (userId: number) =>
  memberRequest({ path: `${path}/delete`, multipart: { target_user_id: userId }, quiet: true });
