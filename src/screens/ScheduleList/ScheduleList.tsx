/*
 * Shows the member's future and past dates as two top tabs that share one feedback flow. The
 * screen hands useListWhileOpen the request for the first page and the reset of the list, while
 * each tab reads its own rows from the store. A press on the feedback button of a past date goes
 * up through onFeedback to ask, and waitingId comes back down so that the row in question can show
 * its spinner. FeedbackModal stands beside the navigator, so it belongs to neither tab.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { View } from 'react-native';

import {
  fetchScheduleListRequested,
  refreshScheduleList,
  resetScheduleList,
} from '@/features/scheduleList/actions';
import { isOutdatedSelector } from '@/features/scheduleList/selectors';
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';

import { FeedbackModal } from './FeedbackModal';
import { ScheduleTabList } from './ScheduleTabList';
import { styles } from './styles';
import { useFeedback } from './useFeedback';

const Tab = createMaterialTopTabNavigator();

/**
 * The label is the last part of a translation key, as in schedule.tabBar.Future, not the text on
 * the tab. The length of this array also tells each label how many share the bar.
 */
const tabs = [
  { route: RouteName.FutureScheduleList, label: 'Future', isFuture: true },
  { route: RouteName.PastScheduleList, label: 'Past', isFuture: false },
];

/**
 * Names no tab, unlike the request for a further page in ScheduleTabList. Being outside the
 * component, it stays the same function from render to render.
 */
const askForFirstPage = () => fetchScheduleListRequested();

/** With whom the member has dates, and had some, which can be rated here. */
export function ScheduleList() {
  const dispatch = useAppDispatch();
  const { ask, waitingId } = useFeedback();
  useListWhileOpen(askForFirstPage, resetScheduleList);

  // Back from a chat in which one of the two has changed their date.
  const isFocused = useIsFocused();
  const isOutdated = useAppSelector(isOutdatedSelector);
  // Needs both flags: a list that goes out of date behind another screen is left alone until this
  // one has the focus again, and a mere return to an up-to-date list asks for nothing.
  useEffect(() => {
    if (isFocused && isOutdated) dispatch(refreshScheduleList());
  }, [isFocused, isOutdated, dispatch]);

  return (
    <View style={styles.screen}>
      <Tab.Navigator
        {...topTabs}
        screenOptions={{ ...topTabOptions(theme.colors.white.hex), swipeEnabled: false }}
      >
        {tabs.map(({ route, label: name, isFuture }) => {
          const label = t(`schedule.tabBar.${name}`);
          return (
            <Tab.Screen
              key={route}
              name={route}
              options={{
                tabBarAccessibilityLabel: label,
                tabBarLabel: ({ focused }) => (
                  <TabBarBottomLineLabel label={label} focused={focused} labelCount={tabs.length} />
                ),
              }}
            >
              {() => <ScheduleTabList isFuture={isFuture} waitingId={waitingId} onFeedback={ask} />}
            </Tab.Screen>
          );
        })}
      </Tab.Navigator>
      <FeedbackModal />
    </View>
  );
}

/**
 * A function, so that the title is translated when the options are asked for and not when the
 * module loads.
 */
export const ScheduleListOptions = (): NativeStackNavigationOptions => ({
  title: t('scheduleList.Title'),
  headerBackButtonDisplayMode: 'minimal',
  headerTintColor: theme.colors.black.hex,
});
