/** The lists of women, which men see. */
import { useCallback, useEffect } from 'react';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { KarteView } from '@/features/karte/views';
import { fetchLiveCastsRequested } from '@/features/liveList/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  profileMovieGalleryFetchRequested,
  resetProfileMovieGallery,
} from '@/features/profileMovies/actions';
import { clearTempFreeWritingSelectedFilters } from '@/features/searchFilter/actions';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { ProfileMovieGallery } from '@/widgets/LiveStrip/ProfileMovieGallery';
import { ProfileMoviesView } from '@/widgets/ProfileMovies/ProfileMoviesView';

import { alertGoldMemberOnly } from './alertGoldMemberOnly';
import { ResultList } from './ResultList';
import { TestId } from './testId';
import { useFreeLikeTime } from './useFreeLikeTime';

/** Who is live and members' movies stand above each list; in Indonesia there are no movies. */
function useStrips() {
  const dispatch = useAppDispatch();
  const hasMovies = useUserCountry() !== CountryCode.ID;
  return {
    header: (
      <>
        <ProfileMovieGallery />
        {hasMovies && <ProfileMoviesView />}
      </>
    ),
    onRefresh: () => {
      dispatch(fetchLiveCastsRequested());
      if (!hasMovies) return;
      dispatch(resetProfileMovieGallery());
      dispatch(profileMovieGalleryFetchRequested());
    },
  };
}

/** Open to everybody. */
export function Recommended() {
  const dispatch = useAppDispatch();
  const maySearchByWord = useAppSelector((state) => {
    const profile = myProfileSelector(state);
    return Boolean(profile?.goldChargingMember || profile?.premiumChargingMember);
  });
  // Whoever lost the plan can't take the word out of the filters any more.
  useEffect(() => {
    if (!maySearchByWord) dispatch(clearTempFreeWritingSelectedFilters());
  }, [maySearchByWord, dispatch]);

  useFreeLikeTime();

  return (
    <ResultList
      {...useStrips()}
      listKey="recommendedWomen"
      route={RouteName.SearchResultWomanRecommended}
      gender={Gender.Woman}
      view={KarteView.searchListByRecommend}
      testID={TestId.UserProfile}
    />
  );
}

/** What a tap on a member does for a man without the gold plan; gold members open profiles. */
function useGoldGate(alertType: 'NewUsers' | 'NewestLogin', accessFrom: AccessFrom) {
  const isGold = useAppSelector((state) => myProfileSelector(state)?.goldChargingMember !== false);
  const offerGold = useCallback(() => {
    const isFreeMember = Boolean(myProfileSelector(getState())?.noChargingMember);
    const page = isFreeMember
      ? BillingWebPageDictionary.PurchaseNormalCharging
      : BillingWebPageDictionary.PremiumMen;
    alertGoldMemberOnly({ alertType, isFreeMember, onPress: () => openBilling(page, accessFrom) });
  }, [alertType, accessFrom]);
  return isGold ? undefined : offerGold;
}

export const NewUsers = () => (
  <ResultList
    {...useStrips()}
    listKey="newestRegisteredWomen"
    route={RouteName.SearchResultWomanNewUsers}
    gender={Gender.Woman}
    view={KarteView.searchListByRegistration}
    onPressMember={useGoldGate('NewUsers', AccessFrom.UserListNew)}
  />
);

export const NewestLogin = () => (
  <ResultList
    {...useStrips()}
    listKey="newestLoginWomen"
    route={RouteName.SearchResultWomanNewestLogin}
    gender={Gender.Woman}
    view={KarteView.searchListByLogin}
    onPressMember={useGoldGate('NewestLogin', AccessFrom.UserListLogin)}
  />
);
