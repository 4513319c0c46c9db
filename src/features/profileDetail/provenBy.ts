import { call } from 'typed-redux-saga';

import { getProfile, parseProfileResponse } from './api';
import type { Profile } from './records';

/** The member's profile as the service holds it now, if it shows that something was done. For `makeSure`. */
export function* provenBy(userId: number, isProof: (profile: Profile) => boolean) {
  const reply = yield* call(getProfile, { userId, isBulletinBoards: false });
  const profile = parseProfileResponse(reply);
  return isProof(profile) ? profile : undefined;
}
