import { call } from 'typed-redux-saga';

import { getProfile, parseProfileResponse } from './api';
import type { Profile } from './records';

/** The member's profile as the service holds it now, if it shows that something was done. For `makeSure`. */
export function* provenBy(userId: number, isProof: (profile: Profile) => boolean) {
  const reply = yield* call(getProfile, { userId, isBulletinBoards: false });
  const profile = parseProfileResponse(reply);
  return isProof(profile) ? profile : undefined;
}

/** The same for what was done to several at once: some of them may have it from before, so each is looked at. */
export function* provenByAll(userIds: readonly number[], isProof: (profile: Profile) => boolean) {
  for (const userId of userIds) {
    if (!(yield* provenBy(userId, isProof))) return undefined;
  }
  return userIds;
}
