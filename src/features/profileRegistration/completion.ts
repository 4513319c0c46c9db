import { call, put, select } from 'typed-redux-saga';

import { Gender } from '@/api/gender';
import { AdjustTrackEventIdentifier, trackAdjustEvent } from '@/features/adjust/events';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { genderSelector } from '@/features/register/selectors';
import { filtersFetchRequested } from '@/features/searchFilter/actions';

/** Men of these ages, both included, are also counted on their own. */
export const minMaleAgeNumber = 30;
export const maxMaleAgeNumber = 59;

/** Runs once for each member, when the service first calls their profile complete. */
export function* completeRegistration() {
  const { DoneMaleRegister, DoneFemaleRegister, DoneSeniorMaleRegister } = AdjustTrackEventIdentifier;
  const me = yield* select(myProfileSelector);
  const isMan = (me?.gender ?? (yield* select(genderSelector))) === Gender.Man;
  const age = me?.age ?? 0;
  yield* call(trackAdjustEvent, isMan ? DoneMaleRegister : DoneFemaleRegister);
  if (isMan && age >= minMaleAgeNumber && age <= maxMaleAgeNumber) {
    yield* call(trackAdjustEvent, DoneSeniorMaleRegister);
  }
  yield* put(filtersFetchRequested());
  // All that was entered, and the picture, now belong to the own profile.
  yield* put(fetchMyProfileRequested());
}
