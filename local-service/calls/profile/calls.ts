import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { ownProfile } from '../../records/ownProfile.ts';

const readOwnProfile = memberCall('GET', '/v1/users/me/profile', 'query', ({ me, world, origin }) =>
  ok(ownProfile(me, world, origin)),
);

export const profileCalls = [readOwnProfile];
