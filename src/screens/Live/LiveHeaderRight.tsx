/*
 * Fills the right side of the header with the other party: a caster sees her watchers, a viewer
 * sees the caster. The caster's pill requests her profile and stays away until the store has it,
 * then opens the profile screen with the values already at hand. The watchers' side only reads the
 * live state and hands presses on a medal up to the room.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { joinedMemberMedalsSelector, watchCountSelector } from '@/features/live/selectors';
import { fetchProfileRequested } from '@/features/profileDetail/actions';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { liveRankingMedal, liveRankName } from '@/widgets/LiveRanking/liveRankingMedal';

const { colors, fontSizes, fontWeights } = theme;

/**
 * Where count is laid over pill, the later style wins: the count may not shrink and has its own
 * minimum height. When space is short, the medals give way and scroll.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 * unit },
  pill: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5 * unit,
    minHeight: 44,
    paddingLeft: 8 * unit,
    paddingRight: 3 * unit,
    borderRadius: 22,
    backgroundColor: colors.darkBlur.hex,
  },
  text: {
    flexShrink: 1,
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  profile: {
    minHeight: 19 * unit,
    justifyContent: 'center',
    paddingHorizontal: 7 * unit,
    borderRadius: 9.5 * unit,
    backgroundColor: colors.white.hex,
  },
  profileText: { color: colors.quorelPurple.hex },
  count: { minHeight: 16 * unit, flexShrink: 0, paddingRight: 8 * unit },
  /** Of many, the best are seen first. */
  medals: { flexGrow: 0, flexShrink: 1 },
  medalRow: { alignItems: 'center', gap: 4 * unit },
  medal: { width: 12 * unit, height: 12 * unit },
});

/** Who is live, and the way to her profile. */
function Caster({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const caster = useAppSelector(profileSelector(userId));
  // Requests the profile on mount and again for another userId; the selector above then delivers
  // the result by a new render.
  useEffect(() => {
    dispatch(fetchProfileRequested(userId));
  }, [dispatch, userId]);
  // Somewhere else the store may have learned a single thing about her.
  if (!caster?.userId) return null;
  const { name, gender, age, city, isOnline, isVip, isYellowcard } = caster;
  // Hands on what is already known, so the profile screen need not open empty. Without a main
  // photo, or with one that has no address, a default avatar is chosen from gender, age and
  // userId.
  const open = () =>
    navigateTo(RouteName.ProfileDetailFromLive, {
      userId,
      name,
      imageUrl: mainPhotoOf(caster)?.imageUrl ?? getDefaultAvatarIcon({ gender, age, userId }),
      isOnline,
      city,
      age,
      isVip,
      isYellowcard,
      isDisplayVipIcon: isVip,
      searchResultsReducerKey: 'live',
    });
  // A long name shrinks and is cut to one line, while the button beside it keeps its width.
  return (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.text}>
        {name}
      </Text>
      <Pressable hitSlop={6} onPress={open} style={styles.profile}>
        <Text style={[styles.text, styles.profileText]}>{t('live.Profile')}</Text>
      </Pressable>
    </View>
  );
}

/** How many watch, and the medals of those who have one. */
function Watchers({ onPressMedal }: { onPressMedal: () => void }) {
  const count = useAppSelector(watchCountSelector);
  const medals = useAppSelector(joinedMemberMedalsSelector);
  // The list holds bare ranks, and two equal ones would clash as keys, so each medal is keyed by
  // its place. Ranks 1, 1, 3 would get the keys 0, 1, 2.
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.medals}
        contentContainerStyle={styles.medalRow}
      >
        {medals.map((rank, place) => (
          <Pressable key={place} accessibilityLabel={liveRankName(rank)} hitSlop={10} onPress={onPressMedal}>
            <Image source={liveRankingMedal(rank)} resizeMode="contain" style={styles.medal} />
          </Pressable>
        ))}
      </ScrollView>
      <View style={[styles.pill, styles.count]}>
        <Text style={styles.text}>{t('live.WatcherCount', { count })}</Text>
      </View>
    </View>
  );
}

interface LiveHeaderRightProps {
  isCaster: boolean;
  /** The caster's. */
  userId: number;
  /**
   * Called without the rank: the room opens the same explanation whichever medal is pressed.
   */
  onPressMedal: () => void;
}

/**
 * Two components rather than one with branches, so only the hooks of the side shown run. A caster
 * therefore sends no profile request from here, and her userId goes unused.
 */
export const LiveHeaderRight = ({ isCaster, userId, onPressMedal }: LiveHeaderRightProps) =>
  isCaster ? <Watchers onPressMedal={onPressMedal} /> : <Caster userId={userId} />;
