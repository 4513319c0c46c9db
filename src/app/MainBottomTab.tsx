import { createBottomTabNavigator, type BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { Suspense, useEffect } from 'react';
import type { ViewStyle } from 'react-native';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { afterPaint } from '@/components/afterPaint';
import { lazyPart } from '@/components/lazyPart';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { Pressable } from '@/components/Pressable/Pressable';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { boardRequests } from '@/features/meetUp/boardRequests';
import { fetchUserMissionsRequested } from '@/features/missionList/actions';
import { sendHomeTabTapEvent } from '@/routes/homeTabTap';
import { preload } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { userListRoute } from '@/routes/userListRoute';
import { BulletinBoardOptions } from '@/screens/MeetUp/options';
import { likesBadge, LikesOptions } from '@/screens/Likes/options';
import { FriendIntroductionOptions } from '@/screens/FriendIntroduction/options';
import { MainUserProfileOptions, myPageBadge } from '@/screens/MainUserProfile/options';
import { MessagesOptions, talkBadge } from '@/screens/Messages/options';
import { GlobalSearchResultOptions, SearchResultOptions } from '@/screens/SearchResult/options';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { DailyPickupModal } from '@/widgets/DailyPickup/DailyPickupModal';
import { getHeaderButtonLeft } from '@/widgets/HeaderButtons/HeaderButtonLeft';
import { getHeaderButtonRight } from '@/widgets/HeaderButtons/HeaderButtonRight';
import type { TabsRoute } from '@/widgets/HeaderButtons/focusedTab';
import { HomeOverlays } from '@/widgets/HomeOverlays/HomeOverlays';
import { useCheckFirstLike } from '@/widgets/hooks/useCheckFirstLike';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { getHeaderShown, getHeaderTitle, getTitleStyle } from '@/widgets/StackHeader/headerBuilders';

import { tabLayout, tabsLayout, unmountedWhenLeft } from './screenLayout';
import { bottomTabs } from './screens';

const Tab = createBottomTabNavigator();

/** Only women need it. */
const StartInstantDateModal = lazyPart(
  async () => (await import('@/screens/StartInstantDateModal/StartInstantDateModal')).StartInstantDateModal,
);

/** The tabs share one header, which follows the tab in front. */
export const MainBottomTabOptions = ({ route }: { route: TabsRoute }) => ({
  headerTitle: getHeaderTitle(route),
  ...getTitleStyle(route),
  headerShown: getHeaderShown(route),
  headerLeft: getHeaderButtonLeft(route),
  headerRight: getHeaderButtonRight(route),
});

/** Answers a finger at once, long before the tab is there. With an address, it would load the page anew in browsers. */
const TabButton = ({ href: _, android_ripple: __, style, ...button }: BottomTabBarButtonProps) => (
  <Pressable {...button} style={style as ViewStyle} />
);

const screenOptions = {
  headerShown: false,
  tabBarShowLabel: false,
  tabBarStyle: {
    height: 58,
    borderTopColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  tabBarIconStyle: { width: '100%', height: '100%' },
  tabBarButton: TabButton,
} as const;

/** The tab with which members begin also tells what awaits them. */
const homeLayout = ({ route, children }: Parameters<typeof tabLayout>[0]) =>
  tabLayout({
    route,
    children: (
      <>
        {children}
        <HomeOverlays />
      </>
    ),
  });

/** Every press takes a tab's lists back to their top, also those beside the one in front. */
const homeListeners = { tabPress: () => sendHomeTabTapEvent('Home') };
const talkListeners = { tabPress: () => sendHomeTabTapEvent('Messages') };

/** The bar reads its tabs' names when it is drawn, and those say what is new. */
const newsSelector = (state: RootState) => [likesBadge, talkBadge, myPageBadge].map((of) => of(state)).join();

const listTabs: readonly string[] = [RouteName.SearchResultWoman, RouteName.SearchResultMan];

/** One press away from the first tab. */
const near = (list: RouteName) => [
  RouteName.ProfileDetail,
  list,
  ...Object.keys(bottomTabs).filter((name) => !listTabs.includes(name)),
  RouteName.SearchFilter,
  RouteName.Chat,
  RouteName.Notification,
  RouteName.EditUserProfile,
  RouteName.Settings,
];

function FirstLikeCheck() {
  useCheckFirstLike();
  return null;
}

/** The tabs of a signed-in member; which there are depends on sex and country. */
export function MainBottomTab() {
  const dispatch = useAppDispatch();
  const gender = useAppSelector(myProfileGenderSelector);
  // Without a country, the tabs are those of everywhere else.
  const country = useUserCountry();
  const isJapanese = country === CountryCode.JP;
  const isIndonesian = country === CountryCode.ID;
  const isPear = useAppSelector((state) => state.foregroundValidation.isPear);
  const list = userListRoute(gender ?? Gender.Woman);
  useEffect(
    () =>
      afterPaint(() => {
        preload(near(list));
        // Arriving later, they would push My Page's menu away from under a finger.
        dispatch(fetchUserMissionsRequested());
      }),
    [dispatch, list],
  );
  useAppSelector(newsSelector);
  const board = (
    <Tab.Screen
      name={RouteName.BulletinBoard}
      component={bottomTabs.BulletinBoard.component}
      options={BulletinBoardOptions}
      listeners={{ tabPress: () => boardRequests().forEach(dispatch) }}
      layout={isIndonesian ? homeLayout : tabLayout}
    />
  );
  return (
    <>
      <Tab.Navigator layout={tabsLayout} screenLayout={tabLayout} screenOptions={screenOptions}>
        {isIndonesian && board}
        <Tab.Screen
          name={list}
          component={bottomTabs[list].component}
          options={isJapanese ? SearchResultOptions : GlobalSearchResultOptions}
          listeners={homeListeners}
          layout={isIndonesian ? tabLayout : homeLayout}
        />
        {!isIndonesian && board}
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
      <OneAtATime>
        <FirstLikeCheck />
      </OneAtATime>
      <DailyPickupModal />
      {gender === Gender.Woman && (
        <Suspense fallback={null}>
          <StartInstantDateModal />
        </Suspense>
      )}
    </>
  );
}
