import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { fetchAdvertisement } from '@/features/advertisement/actions';
import { AdvType } from '@/features/advertisement/places';
import { baseInfoRequest, refreshCallableUsersRequest } from '@/features/calls/actions';
import { requestingUserProfile } from '@/features/calls/selectors';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { MatchListType } from '@/features/messages/lists';
import { hasNewMatchSelector, inputSearchKeywordsSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { StartOfCallModalForList } from '@/widgets/Calls/StartOfCallModalForList';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { BulkSendButton } from './BulkSendButton';
import { MatchedUserFilterModal } from './filters/MatchedUserFilterModal';
import { MeetTodaySwitch } from './filters/MeetTodaySwitch';
import { floating } from './floating';
import { KeywordField } from './KeywordField';
import { KeywordSearchResult } from './KeywordSearchResult';
import { MatchingList } from './MatchingList';
import { TestID } from './testId';

const Tab = createMaterialTopTabNavigator<Record<string, { filterType: MatchListType }>>();

const tabs: readonly (readonly [route: string, filterType: MatchListType, label: string])[] = [
  ['MessageListMatching', 'matching', 'Matching'],
  ['MessageListInteracting', 'messaging', 'Interacting'],
  ['MessageListNoReply', 'unread', 'Unread'],
  ['MessageListUnread', 'unanswered', 'NoReply'],
];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
});

function MatchingTabs() {
  const hasNewMatch = useAppSelector(hasNewMatchSelector);
  return (
    <Tab.Navigator
      initialRouteName="MessageListInteracting"
      {...topTabs}
      screenOptions={topTabOptions(theme.colors.white.hex)}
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
  );
}

/** A member's matches and conversations, in four lists side by side. VIP men also find them by keywords. */
export function Messages() {
  const dispatch = useAppDispatch();
  const keywords = useAppSelector(inputSearchKeywordsSelector);
  const gender = useAppSelector(myProfileGenderSelector);
  const maySearch = useAppSelector((state) => gender === Gender.Man && myProfileSelector(state)?.isVip);
  const maySendInBulk = useUserCountry() !== CountryCode.ID && gender === Gender.Woman;
  useKarteTracking(KarteView.matchingList);
  useFocusEffect(
    useCallback(() => {
      dispatch(fetchAdvertisement(AdvType.MessageListHeader));
      dispatch(refreshCallableUsersRequest());
      dispatch(baseInfoRequest());
    }, [dispatch]),
  );

  return (
    <SafeAreaView edges={['top']} testID={TestID.MessagesContainer} style={styles.screen}>
      {maySearch && <KeywordField />}
      {maySearch && keywords.length > 0 ? <KeywordSearchResult keywords={keywords} /> : <MatchingTabs />}
      <View pointerEvents="box-none" style={floating.place}>
        {maySendInBulk && <BulkSendButton />}
        <MeetTodaySwitch />
      </View>
      <StartOfCallModalForList />
      <BottomIndicator loading={useAppSelector(requestingUserProfile)} />
      <MatchedUserFilterModal />
    </SafeAreaView>
  );
}
