import { call } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { getProfile, parseProfileResponse } from '@/features/profileDetail/api';
import type { Profile } from '@/features/profileDetail/records';

/**
 * A like without a readable answer may have arrived, and its points may be spent: then the profile shows it. Gives
 * the profile that proves it; without proof, the like has failed as it did.
 */
export function* whatWasDone(error: unknown, userId: number, isProof: (profile: Profile) => boolean) {
  if (!isUnclear(error)) throw error;
  let profile: Profile | undefined;
  try {
    profile = parseProfileResponse(yield* call(getProfile, { userId, isBulletinBoards: false }));
  } catch {
    // Nobody knows more than before.
  }
  if (!profile || !isProof(profile)) throw error;
  return profile;
}
