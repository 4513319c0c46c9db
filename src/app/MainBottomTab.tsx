import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { lazy, Suspense, useEffect } from 'react';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchUserMissionsRequested } from '@/features/missionList/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { sendHomeTabTapEvent } from '@/routes/homeTabTap';
import { preload } from '@/routes/knownRoutes';
import { homes, RouteName } from '@/routes/routeName';
import { LikesOptions } from '@/screens/Likes/options';
import { FriendIntroductionOptions } from '@/screens/FriendIntroduction/options';
import { MainUserProfileOptions } from '@/screens/MainUserProfile/options';
import { MessagesOptions } from '@/screens/Messages/options';
import { GlobalSearchResultOptions, SearchResultOptions } from '@/screens/SearchResult/options';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { getHeaderButtonLeft } from '@/widgets/HeaderButtons/HeaderButtonLeft';
import { getHeaderButtonRight } from '@/widgets/HeaderButtons/HeaderButtonRight';
import type { TabsRoute } from '@/widgets/HeaderButtons/focusedTab';
import { useCheckFirstLike } from '@/widgets/hooks/useCheckFirstLike';
import { untilLoaded } from '@/workflow/untilLoaded';
import { getHeaderShown, getHeaderTitle, getTitleStyle } from '@/widgets/StackHeader/headerBuilders';

import { afterPaint } from './afterPaint';
import { tabLayout, unmountedWhenLeft } from './screenLayout';
import { bottomTabs } from './screens';

const Tab = createBottomTabNavigator();

/** Only women need it. */
const StartInstantDateModal = lazy(() =>
  untilLoaded(async () => ({
    default: (await import('@/screens/StartInstantDateModal/StartInstantDateModal')).StartInstantDateModal,
  })),
);

/** The tabs share one header, which follows the tab in front. */
export const MainBottomTabOptions = ({ route }: { route: TabsRoute }) => ({
  headerTitle: getHeaderTitle(route),
  ...getTitleStyle(route),
  headerShown: getHeaderShown(route),
  headerLeft: getHeaderButtonLeft(route),
  headerRight: getHeaderButtonRight(route),
});

const screenOptions = {
  headerShown: false,
  tabBarShowLabel: false,
  tabBarStyle: {
    height: 58,
    borderTopColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  tabBarIconStyle: { width: '100%', height: '100%' },
} as const;

/** Every press takes a tab's lists back to their top, also those beside the one in front. */
const homeListeners = { tabPress: () => sendHomeTabTapEvent('Home') };
const talkListeners = { tabPress: () => sendHomeTabTapEvent('Messages') };

/** One press away from the home. */
const near = [
  RouteName.ProfileDetail,
  ...Object.keys(bottomTabs),
  RouteName.SearchFilter,
  RouteName.Chat,
  RouteName.Notification,
  RouteName.EditUserProfile,
  RouteName.Settings,
].filter((name) => !homes.includes(name as RouteName));

/** The tabs of a signed-in member; which there are depends on sex and country. */
export function MainBottomTab() {
  const dispatch = useAppDispatch();
  const gender = useAppSelector(myProfileGenderSelector);
  const isMan = gender === Gender.Man;
  // Without a country, the tabs are those of everywhere else.
  const isJapanese = useAppSelector((state) => countrySelector(state)?.country_code === CountryCode.JP);
  const isPear = useAppSelector((state) => state.foregroundValidation.isPear);
  const home = isMan ? RouteName.SearchResultWoman : RouteName.SearchResultMan;
  useEffect(
    () =>
      afterPaint(() => {
        preload(near);
        // Arriving later, they would push My Page's menu away from under a finger.
        dispatch(fetchUserMissionsRequested());
      }),
    [dispatch],
  );
  useCheckFirstLike();
  return (
    <>
      <Tab.Navigator screenLayout={tabLayout} screenOptions={screenOptions}>
        <Tab.Screen
          name={home}
          component={bottomTabs[home].component}
          options={isJapanese ? SearchResultOptions : GlobalSearchResultOptions}
          listeners={homeListeners}
        />
        <Tab.Screen
          name={RouteName.Likes}
          component={bottomTabs.Likes.component}
          options={LikesOptions}
          layout={unmountedWhenLeft}
        />
        <Tab.Screen
          name={RouteName.Messages}
          component={bottomTabs.Messages.component}
          options={MessagesOptions}
          listeners={talkListeners}
          layout={unmountedWhenLeft}
        />
        {isJapanese && !isPear && (
          <Tab.Screen
            name={RouteName.FriendIntroduction}
            component={bottomTabs.FriendIntroduction.component}
            options={FriendIntroductionOptions}
            layout={unmountedWhenLeft}
          />
        )}
        <Tab.Screen
          name={RouteName.MainUserProfile}
          component={bottomTabs.MainUserProfile.component}
          options={MainUserProfileOptions}
          layout={unmountedWhenLeft}
        />
      </Tab.Navigator>
      {gender === Gender.Woman && (
        <Suspense fallback={null}>
          <StartInstantDateModal />
        </Suspense>
      )}
    </>
  );
}
