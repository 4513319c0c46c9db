import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { fetchAdvertisement } from '@/features/advertisement/actions';
import { AdvType } from '@/features/advertisement/places';
import { KarteView } from '@/features/karte/views';
import type { MatchListType } from '@/features/messages/lists';
import { hasNewMatchSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { topTabLayout, topTabOptions } from '@/widgets/TabBarLabel/topTabs';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { MatchingList } from './MatchingList';
import { TestID } from './testId';

const Tab = createMaterialTopTabNavigator<Record<string, { filterType: MatchListType }>>();

const tabs: readonly (readonly [route: string, filterType: MatchListType, label: string])[] = [
  ['MessageListMatching', 'matching', 'Matching'],
  ['MessageListInteracting', 'messaging', 'Interacting'],
  ['MessageListNoReply', 'unread', 'Unread'],
  ['MessageListUnread', 'unanswered', 'NoReply'],
];

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white.hex } });

/** A member's matches and conversations, in four lists side by side. */
export function Messages() {
  const dispatch = useAppDispatch();
  const hasNewMatch = useAppSelector(hasNewMatchSelector);
  useKarteTracking(KarteView.matchingList);
  useFocusEffect(useCallback(() => void dispatch(fetchAdvertisement(AdvType.MessageListHeader)), [dispatch]));

  return (
    <SafeAreaView edges={['top']} testID={TestID.MessagesContainer} style={styles.screen}>
      <Tab.Navigator
        initialRouteName="MessageListInteracting"
        screenLayout={topTabLayout}
        screenOptions={topTabOptions(theme.colors.white.hex, tabs.length)}
      >
        {tabs.map(([route, filterType, name]) => {
          const label = t(`messages.tab.${name}`);
          const hasNews = filterType === 'matching' && hasNewMatch;
          return (
            <Tab.Screen
              key={route}
              name={route}
              component={MatchingList}
              initialParams={{ filterType }}
              options={{
                tabBarAccessibilityLabel: hasNews ? `${label}, ${t('common.News')}` : label,
                tabBarLabel: ({ focused }) => (
                  <TabBarBottomLineLabel
                    label={label}
                    focused={focused}
                    labelCount={tabs.length}
                    showBadge={hasNews}
                  />
                ),
              }}
            />
          );
        })}
      </Tab.Navigator>
    </SafeAreaView>
  );
}
