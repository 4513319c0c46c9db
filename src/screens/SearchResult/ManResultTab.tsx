/*
 * Lays out the top tabs with the lists of men and starts the loading of what the card above those
 * lists needs. The country steers it: the fourth tab exists in Japan alone, and for Indonesia
 * neither the base info is fetched from here nor the footer button shown. The loading has two
 * steps, since offers are asked for only once the base info says enabled.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { CountryCode } from '@/api/servers';
import { fetchInstantDateBaseInfoRequested } from '@/features/meetUp/instantDates/actions';
import { instantDateBaseInfoSelector } from '@/features/meetUp/instantDates/selectors';
import { askForOffers } from '@/features/meetUp/offers/askForOffers';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { DailyLikesSent } from '@/widgets/DailyPickup/DailyLikesSent';
import { UserListFooterMenuButton } from '@/widgets/DailyPickup/UserListFooterMenuButton';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { GenreList } from './GenreList/GenreList';
import { SearchResultManGoldVip, SearchResultManNewestLogin, SearchResultManRecommended } from './menTabs';
import {
  GenreListOptions,
  GoldVipResultManOption,
  NewestLoginResultManOption,
  RecommendedManOption,
} from './options';

import { useFirstTab } from './useFirstTab';

/**
 * Made once for the module: a navigator created during render would be a new type each time, and
 * its tabs would lose their state.
 */
const Tab = createMaterialTopTabNavigator();

/** What the panel above each list shows, asked for once for all of them. */
function useInstantDates(country: CountryCode | undefined): void {
  const dispatch = useAppDispatch();
  // Called outside the navigator below, so it tells whether this whole screen is in front. A
  // change of tab doesn't fetch again, while a return to the screen does.
  const isFocused = useIsFocused();
  const areOffered = useAppSelector((state) => instantDateBaseInfoSelector(state)?.enabled ?? false);
  useEffect(() => {
    // In Indonesia the meet-up board asks for it.
    if (isFocused && country !== CountryCode.ID) dispatch(fetchInstantDateBaseInfoRequested());
  }, [isFocused, country, dispatch]);
  useEffect(() => {
    // Runs again when `areOffered` turns true, so a base info that arrives while the screen is
    // already in front still leads to the offers.
    if (isFocused && areOffered) askForOffers();
  }, [isFocused, areOffered]);
}

/** A woman's home: the lists of men. */
export function ManResultTab() {
  const country = useUserCountry();
  useInstantDates(country);
  // The gold and VIP route is named under the same condition as its screen is mounted below. The
  // two have to agree, or the navigator could be told to start at a route it doesn't have.
  const firstTab = useFirstTab({
    recommendedMen: RouteName.SearchResultManRecommended,
    newestLoginMen: RouteName.SearchResultManNewestLogin,
    goldAndVipMen: country === CountryCode.JP ? RouteName.SearchResultManGoldVip : undefined,
  });
  return (
    <>
      <Tab.Navigator
        initialRouteName={firstTab}
        {...topTabs}
        screenOptions={topTabOptions(theme.colors.white.hex)}
      >
        <Tab.Screen
          name={RouteName.SearchResultManRecommended}
          component={SearchResultManRecommended}
          options={RecommendedManOption}
        />
        <Tab.Screen name={RouteName.GenreList} component={GenreList} options={GenreListOptions} />
        <Tab.Screen
          name={RouteName.SearchResultManNewestLogin}
          component={SearchResultManNewestLogin}
          options={NewestLoginResultManOption}
        />
        {country === CountryCode.JP && (
          <Tab.Screen
            name={RouteName.SearchResultManGoldVip}
            component={SearchResultManGoldVip}
            options={GoldVipResultManOption}
          />
        )}
      </Tab.Navigator>
      <DailyLikesSent />
      {country !== CountryCode.ID && <UserListFooterMenuButton />}
    </>
  );
}
