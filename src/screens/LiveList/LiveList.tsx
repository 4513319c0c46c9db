/*
 * Shows men the lives that are on now in a grid of two columns, under a card with their coins.
 * Lives, profile and ranking come from the store or from hooks, and a photo leads into the live or
 * to the age prompt, depending on whether the age is confirmed. The lives are fetched at the
 * opening if none are held, on a pull, and when the list asks for more. The profile is fetched
 * again each time the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import emptyPicture from '@assets/icons/empty_view/search.webp';
import coin from '@assets/icons/live/coin.webp';

import { Gender } from '@/api/gender';
import { FloatingPill } from '@/components/FloatingPill/FloatingPill';
import { Text } from '@/components/Text/Text';
import type { LiveCast } from '@/features/live/records';
import { fetchLiveCastsRequested } from '@/features/liveList/actions';
import { liveListSelector } from '@/features/liveList/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { BalanceCard } from '@/widgets/LiveEntry/BalanceCard';
import { LiveEntryButtons } from '@/widgets/LiveEntry/LiveEntryButtons';
import { useLiveAgePrompt } from '@/widgets/LiveEntry/useLiveAgePrompt';
import { useLiveRanking } from '@/widgets/LiveRanking/useLiveRanking';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { SearchResultMarginHorizontal } from '@/widgets/UserProfile/layout';
import { UserGridSkeleton, UserProfile } from '@/widgets/UserProfile/UserProfile';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  content: { paddingHorizontal: SearchResultMarginHorizontal, paddingBottom: 40 * unit },
  heading: {
    paddingHorizontal: 7 * unit,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

const keyExtractor = ({ profile }: LiveCast) => String(profile.userId);
/**
 * Built once, outside the component, so each render passes the same element.
 */
const skeleton = <UserGridSkeleton />;

/** Who is live now, for men: each photo leads into the live. */
export function LiveList() {
  const dispatch = useAppDispatch();
  // requesting and failed describe the latest fetch, while hasFetched tells an empty answer from
  // no answer yet.
  const { liveCasts, requesting, failed, hasFetched } = useAppSelector(liveListSelector);
  // False as long as the gender isn't known, so nobody is sent back before the profile is there.
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  const coins = useAppSelector(myProfileSelector)?.coin;
  const { isAgeConfirmed, askForAge, agePrompt } = useLiveAgePrompt(RouteName.LiveList);
  const { usersLiveRanking } = useLiveRanking({ refreshLiveRanking: true });
  // Separates a pull from other fetches, since requesting is also set by the one at the opening.
  // Without it, the refresh indicator would show for those too.
  const [isPulled, setPulled] = useState(false);
  // Ends the pull during the render in which the request is no longer under way. The condition is
  // false right after, so it doesn't loop.
  if (isPulled && !requesting) setPulled(false);

  // Navigation is a side effect and has to wait until after the render. The effect runs again when
  // the profile arrives and isWoman turns true.
  useEffect(() => {
    if (isWoman) goBackFrom(RouteName.LiveList);
  }, [isWoman]);
  // Whoever comes by a push or a link finds nothing held yet.
  const isEmpty = liveCasts.length === 0;
  // oxlint-disable-next-line react-hooks/exhaustive-deps -- at the opening only
  useEffect(() => void (isEmpty && dispatch(fetchLiveCastsRequested())), [dispatch]);
  // useFocusEffect runs again when its callback changes, so without useCallback each render would
  // fetch the profile. Coming back from another screen fetches it too, which renews the coin count
  // in the card.
  useFocusEffect(useCallback(() => void dispatch(fetchMyProfileRequested()), [dispatch]));

  // The dependencies decide when rows are drawn anew: a confirmed age has to replace the press
  // handler, and a new ranking the ranks. A caster outside the ranking gets undefined as her rank.
  // While the age is confirmed, onPress is undefined and UserProfile handles the press itself.
  const renderItem = useCallback(
    ({ item: { uniqueKey, profile } }: { item: LiveCast }) => (
      <UserProfile
        userId={profile.userId}
        name={profile.name}
        age={profile.age}
        isOnline={profile.online}
        imageUrl={profile.profileImage ? { uri: profile.profileImage } : undefined}
        city={profile.profAddress}
        isYellowcard={profile.yellowcard}
        liveCastUniqueKey={uniqueKey}
        liveRank={usersLiveRanking.get(profile.userId)}
        profileImagePlaceholderGender={Gender.Woman}
        searchResultsReducerKey="live"
        parentRouteName={RouteName.LiveList}
        numColumns={2}
        onPress={isAgeConfirmed ? undefined : askForAge}
      />
    ),
    [askForAge, isAgeConfirmed, usersLiveRanking],
  );

  // The requests carry no page, so one success finishes the paging: hasFetched true and failed
  // false give true. After a failure it is false again, which leaves the list open to another try
  // through onNextPage.
  return (
    <View style={styles.screen}>
      <PagedList
        rows={liveCasts}
        paging={{ requesting, refreshing: isPulled, failed, isFinishedPaging: hasFetched && !failed }}
        onNextPage={() => dispatch(fetchLiveCastsRequested())}
        onRefresh={() => {
          // Set together with the request below, because a render that finds isPulled without
          // requesting clears it at once.
          setPulled(true);
          dispatch(fetchLiveCastsRequested());
        }}
        numColumns={2}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.content}
        skeleton={skeleton}
        empty={{
          imageSource: emptyPicture,
          title: t('emptyView.liveList.Title'),
          caption: t('emptyView.liveList.Caption'),
        }}
        failure={{ more: `${t('emptyView.failed.Title')}\n${t('emptyView.failed.Button')}` }}
        ListHeaderComponent={
          <>
            <BalanceCard
              icon={coin}
              caption={t('liveList.RemainCoin')}
              value={coins}
              buttonText={t('purchaseCoin.ButtonTitle')}
              onPress={() => openBilling(BillingWebPageDictionary.PurchaseCoin, AccessFrom.LiveMypageBuy)}
            />
            {!isEmpty && (
              <Text accessibilityRole="header" style={styles.heading}>
                {t('liveList.ListHeader')}
              </Text>
            )}
          </>
        }
      />
      <FloatingPill
        text={t('liveList.ViewRankingButton')}
        onPress={() => navigateTo(RouteName.LiveRanking)}
      />
      {agePrompt}
    </View>
  );
}

/**
 * A function and not a constant, so the title is translated when the options are asked for and not
 * when the module loads.
 */
export const LiveListOptions = (): NativeStackNavigationOptions => ({
  title: t('liveList.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
  headerRight: () => <LiveEntryButtons />,
});
