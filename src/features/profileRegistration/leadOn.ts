import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
import { unlimitedFreeLikeRequest } from '@/features/unlimitedFreeLike/actions';
import { dispatch, getState } from '@/store/instance';

/** What awaits a member at home once the profile is complete. */
export function leadOn(): void {
  if (myProfileGenderSelector(getState()) === Gender.Man) dispatch(unlimitedFreeLikeRequest());
  dispatch(visibleDailyPickupModal(true));
}
