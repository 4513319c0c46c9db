import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { meetUpYourOwnPostSelector } from '@/features/meetUp/ownPost/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { isFoundByPost } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import type { ProfileDetailParams } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { Profile } from '@/widgets/ProfileTab/Profile';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';
import { underlinedMargin } from '@/widgets/TabBarLabel/layout';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';

import { MeetUpPost } from '../MeetUpPost';
import { isOwnProfile, isProposed } from '../viewedMember';
import { FeedbackStatisticCoinModal, ViolationCheckerCoinModal } from './CoinModals';
import { FeedbackStatistic } from './FeedbackStatistic';
import { PickedUpData } from './PickedUpData';
import { behindTab, insightTabs, type InsightTab } from './tabs';
import { ViolationChecker } from './ViolationChecker';

const titles: Record<InsightTab, string> = {
  Profile: 'profileDetail.Prof',
  PickedUpData: 'profileDetail.PickedUpData',
  ViolationChecker: 'violationCheck.TabTitle',
  FeedbackStatistics: 'feedbackCheck.TabTitle',
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginTop: 6 * unit,
    paddingHorizontal: underlinedMargin,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
  },
  tab: { minHeight: 44, justifyContent: 'flex-end' },
});

/** What stands above the tabs and below them when they have come to the top of the window. */
const rest = 120 * unit;

/** What a member tells of themselves, and beside it what the service and others know. */
export function InsightTabs({ params }: { params: ProfileDetailParams }) {
  const { userId, isOfficialUser, transitionSource, searchResultsReducerKey } = params;
  const { height } = useWindowDimensions();
  const record = useAppSelector(profileSelector(userId));
  const me = useAppSelector(myProfileSelector);
  const ownPost = useAppSelector(meetUpYourOwnPostSelector);
  const [chosen, setChosen] = useState<InsightTab>('Profile');
  const [offered, setOffered] = useState<InsightTab>();
  const isFocused = useIsFocused();

  const tabs = insightTabs(params, record, me);
  const tab = tabs.includes(chosen) ? chosen : 'Profile';
  const leave = () => setChosen('Profile');
  const press = (next: InsightTab) => {
    stayHere();
    const behind = behindTab(next, record, me);
    if (behind === 'tab') setChosen(next);
    if (behind === 'offer') setOffered(next);
  };
  // The offer also leads to other ways in. Whoever has taken one isn't asked for points.
  if (offered && behindTab(offered, record, me) !== 'offer') setOffered(undefined);
  const offerOf = (one: InsightTab) => ({
    userId,
    visible: isFocused && offered === one,
    onPressCloseButton: () => setOffered(undefined),
    onBought: () => {
      setOffered(undefined);
      setChosen(one);
    },
  });

  const profile = (
    <Profile
      userId={userId}
      isForceRecommend={isProposed(transitionSource)}
      isOfficialUser={isOfficialUser}
      isAccessFromLive={searchResultsReducerKey === 'live'}
    />
  );
  if (ownPost && isFoundByPost(transitionSource) && isOwnProfile(params, me)) {
    return <MeetUpPost meetUp={ownPost} />;
  }
  if (tabs.length === 0) return profile;
  return (
    <>
      <View accessibilityRole="tablist" style={styles.bar}>
        {tabs.map((one) => (
          <Pressable
            key={one}
            role="tab"
            aria-selected={one === tab}
            accessibilityLabel={t(titles[one])}
            testID={one === 'PickedUpData' ? TestId.PickedUpDataTab : undefined}
            style={styles.tab}
            onPress={() => press(one)}
          >
            <TabBarBottomLineLabel label={t(titles[one])} focused={one === tab} labelCount={3} />
          </Pressable>
        ))}
      </View>
      {/* A short tab after a long one doesn't pull the page down. */}
      <View style={{ minHeight: height - rest }}>
        {tab === 'Profile' && profile}
        {tab === 'PickedUpData' && <PickedUpData userId={userId} onLeave={leave} />}
        {tab === 'ViolationChecker' && <ViolationChecker userId={userId} />}
        {tab === 'FeedbackStatistics' && <FeedbackStatistic userId={userId} onLeave={leave} />}
      </View>
      <ViolationCheckerCoinModal {...offerOf('ViolationChecker')} />
      <FeedbackStatisticCoinModal {...offerOf('FeedbackStatistics')} />
    </>
  );
}
