import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { fetchedUsersSelector } from '@/features/forceRecommend/selectors';
import { minimumNumberOfDisplayNeedLike } from '@/features/forceRecommend/thresholds';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
import { unlimitedFreeLikeRequest } from '@/features/unlimitedFreeLike/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { dispatch, getState } from '@/store/instance';

/** What awaits a member once the profile is complete: the first free likes, or the home. */
export function leadOn(): void {
  const state = getState();
  const isInIndonesia = countrySelector(state)?.country_code === CountryCode.ID;
  if (!isInIndonesia && fetchedUsersSelector(state).length >= minimumNumberOfDisplayNeedLike) {
    unasked(() => navigateTo(RouteName.ForceRecommend));
    return;
  }
  if (myProfileGenderSelector(state) === Gender.Man) dispatch(unlimitedFreeLikeRequest());
  dispatch(visibleDailyPickupModal(true));
}
