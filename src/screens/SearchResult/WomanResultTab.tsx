/*
 * Lays out four tabs with the lists of women and a button that belongs to some of them. The button
 * stands outside the navigator, so the name of the tab in front is kept in state here and follows
 * the navigator's focus events. Gold members get the button on each tab but the genres, others on
 * the recommended one alone. Premium members get another background for the tab bar.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useState } from 'react';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useCheckDisplayLackOfPointsModal } from '@/widgets/hooks/useCheckDisplayLackOfPointsModal';
import { DailyPickupShowButton } from '@/widgets/DailyPickup/DailyPickupShowButton';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';

import { GenreList } from './GenreList/GenreList';
import { GenreListOptions, NewestLoginOptions, NewUsersOptions, RecommendedOptions } from './options';

import { useFirstTab } from './useFirstTab';
import { NewestLogin, NewUsers, Recommended } from './womenTabs';

/**
 * Outside the component, so that the navigator stays the same type from one render to the next.
 */
const Tab = createMaterialTopTabNavigator();

/** A man's home: the lists of women. */
export function WomanResultTab() {
  useCheckDisplayLackOfPointsModal();
  const isPremium = useAppSelector(premiumMemberSelector);
  const firstTab = useFirstTab({
    recommendedWomen: RouteName.SearchResultWomanRecommended,
    newestRegisteredWomen: RouteName.SearchResultWomanNewUsers,
    newestLoginWomen: RouteName.SearchResultWomanNewestLogin,
  });
  // Without a `firstTab` the navigator starts at its first screen, so the fallback has to name
  // that same screen. Both values count only at mount; later changes come through the focus
  // listener.
  const [tab, setTab] = useState<string>(firstTab ?? RouteName.SearchResultWomanRecommended);
  const isGold = useAppSelector((state) => myProfileSelector(state)?.goldChargingMember);
  // On the new users' tab a gold member gets true and on the genres false. Without a profile the
  // result there is undefined, for which React draws nothing.
  const hasPickup = tab === RouteName.SearchResultWomanRecommended || (isGold && tab !== RouteName.GenreList);
  const { premiumAppBackground, white } = theme.colors;
  return (
    <>
      <Tab.Navigator
        initialRouteName={firstTab}
        {...topTabs}
        screenListeners={({ route }) => ({ focus: () => setTab(route.name) })}
        screenOptions={topTabOptions((isPremium ? premiumAppBackground : white).hex)}
      >
        <Tab.Screen
          name={RouteName.SearchResultWomanRecommended}
          component={Recommended}
          options={RecommendedOptions}
        />
        <Tab.Screen name={RouteName.GenreList} component={GenreList} options={GenreListOptions} />
        <Tab.Screen
          name={RouteName.SearchResultWomanNewUsers}
          component={NewUsers}
          options={NewUsersOptions}
        />
        <Tab.Screen
          name={RouteName.SearchResultWomanNewestLogin}
          component={NewestLogin}
          options={NewestLoginOptions}
        />
      </Tab.Navigator>
      {hasPickup && <DailyPickupShowButton isFrontUsersList />}
    </>
  );
}
