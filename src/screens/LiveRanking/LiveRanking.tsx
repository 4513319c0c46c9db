import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import {
  followLiveCastSucceededSelector,
  unfollowLiveCastSucceededSelector,
} from '@/features/liveCastNotify/selectors';
import { fetchLiveCastsRankingsRequest, setLiveRankingUserType } from '@/features/liveRanking/actions';
import { selectedRankingUserTypeSelector } from '@/features/liveRanking/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { FollowOutcome } from '@/widgets/LiveRanking/FollowOutcome';
import { purpleToPink } from '@/widgets/TabBarLabel/gradients';
import { TabBarBottomLabel } from '@/widgets/TabBarLabel/TabBarLabels';
import { topTabOptions, topTabs } from '@/widgets/TabBarLabel/topTabs';

import { LiveRankingList } from './LiveRankingList';
import { styles } from './styles';

const Tab = createMaterialTopTabNavigator();

const userTypes = [
  { type: 'publisher', label: 'liveRanking.FemaleUser', title: 'liveRanking.PopularityUserRankingTitle' },
  { type: 'subscriber', label: 'liveRanking.MaleUser', title: 'liveRanking.GiftRankingTitle' },
] as const;

const months = [
  { name: 'LiveRankingLastMonth', label: 'liveRanking.LastMonth', month: 'lastMonth' },
  { name: 'LiveRankingThisMonth', label: 'liveRanking.ThisMonth', month: 'thisMonth' },
] as const;

/** The month's most popular casters, and who gave them most. */
export function LiveRanking() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectedRankingUserTypeSelector);
  const isFollowed = useAppSelector(followLiveCastSucceededSelector);
  const isLetGo = useAppSelector(unfollowLiveCastSucceededSelector);
  useEffect(() => void dispatch(fetchLiveCastsRankingsRequest()), [dispatch]);
  // The rows show whom the member follows.
  useEffect(() => {
    if (isFollowed || isLetGo) dispatch(fetchLiveCastsRankingsRequest());
  }, [dispatch, isFollowed, isLetGo]);

  return (
    <View style={styles.screen}>
      <View role="radiogroup" style={styles.types}>
        {userTypes.map(({ type, label }) => {
          const isSelected = type === selected;
          return (
            <Pressable
              key={type}
              role="radio"
              aria-checked={isSelected}
              accessibilityLabel={t(label)}
              onPress={() => dispatch(setLiveRankingUserType(type))}
              style={styles.type}
            >
              {isSelected && <LinearGradient {...purpleToPink} style={styles.typeGround} />}
              <Text style={[styles.typeText, isSelected && styles.selectedText]}>{t(label)}</Text>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={styles.title}>
          {t(userTypes.find(({ type }) => type === selected)?.title ?? '')}
        </Text>
        <Text style={styles.updated}>{t('liveRanking.RankigUpdateLabel')}</Text>
      </View>
      <Tab.Navigator
        initialRouteName="LiveRankingThisMonth"
        {...topTabs}
        screenOptions={topTabOptions(theme.colors.white.hex)}
      >
        {months.map(({ name, label, month }) => (
          <Tab.Screen
            key={name}
            name={name}
            options={{
              tabBarAccessibilityLabel: t(label),
              tabBarLabel: ({ focused }) => (
                <TabBarBottomLabel label={t(label)} focused={focused} labelCount={months.length} />
              ),
            }}
          >
            {() => <LiveRankingList liveRankingMonth={month} />}
          </Tab.Screen>
        ))}
      </Tab.Navigator>
      <FollowOutcome />
    </View>
  );
}

export const LiveRankingOptions = (): NativeStackNavigationOptions => ({
  title: t('liveRanking.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
