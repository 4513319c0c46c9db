/*
 * Draws a gradient banner with a running clock while likes are free. Two questions are kept apart:
 * `useBannerRoom` decides whether the banner takes up space, and the selector decides whether it
 * can be seen. The two differ when free time ends while the rows below are being read: the banner
 * then turns transparent but keeps its height, so the rows don't jump.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isIndonesia } from '@/api/servers';
import { RowsAreRead } from '@/components/List/steady';
import { Text } from '@/components/Text/Text';
import { isFreeLikeTimeSelector } from '@/features/unlimitedFreeLike/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { FreeLikeTime } from './FreeLikeTime';

const { colors, fontSizes, fontWeights } = theme;
const bold = fontWeights.bold.numerical;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // In line with the photos below.
    marginTop: 5 * unit,
    marginHorizontal: 3 * unit,
    paddingVertical: 5 * unit,
    paddingHorizontal: 7 * unit,
    borderRadius: 6 * unit,
  },
  over: { opacity: 0 },
  left: { flex: 1, alignItems: 'flex-start', marginRight: 6 * unit },
  badge: {
    marginBottom: 2 * unit,
    paddingVertical: unit,
    paddingHorizontal: 4 * unit,
    borderRadius: 5 * unit,
    backgroundColor: colors.meetupYellow.hex,
  },
  badgeText: { color: colors.lightRose.hex, fontSize: fontSizes.smallest.pixels, fontWeight: bold },
  title: { color: colors.white.hex, fontSize: fontSizes.small.pixels, fontWeight: bold },
  right: { alignItems: 'flex-end' },
  small: { color: colors.white.hex, fontSize: fontSizes.smallest.pixels },
  time: { color: colors.meetupYellow.hex, fontSize: fontSizes.larger.pixels, fontWeight: bold },
});

const gradient = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;

/** Comes at once where something covers the home then: the card that tells of it, or the pickup of the day. */
function useBannerRoom(): boolean {
  const isFreeTime = useAppSelector(isFreeLikeTimeSelector);
  // Every country but Indonesia counts as covered, so there a start may move the rows at once.
  const isCovered = !isIndonesia(useAppSelector(countrySelector));
  const areRowsRead = use(RowsAreRead);
  // The first render takes the current state as it is, so a banner mounted during free time has
  // its room from the start.
  const [last, setLast] = useState({ hasRoom: isFreeTime, areRowsRead });
  // Holding needs rows that were read at the last render too, so the change into or out of reading
  // takes over the current state. A start in a covered country is exempt; an end is not.
  const isHeld = areRowsRead && last.areRowsRead && !(isFreeTime && isCovered);
  // When free time starts under read rows in Indonesia, `last.hasRoom` is false and stays so until
  // the reading stops. When it ends under read rows anywhere, the room stays true until then.
  const hasRoom = isHeld ? last.hasRoom : isFreeTime;
  // Setting state while rendering makes React render again at once, before anything is shown. The
  // comparison is what ends this: after the update both values match, and without it the render
  // would loop.
  if (hasRoom !== last.hasRoom || areRowsRead !== last.areRowsRead) setLast({ hasRoom, areRowsRead });
  return hasRoom;
}

/** Says above the members that likes cost nothing for a while. */
export function PromoteLikeBanner() {
  // Read apart from the room, since a banner that is held after the end must still be hidden from
  // sight and from screen readers.
  const isOver = !useAppSelector(isFreeLikeTimeSelector);
  if (!useBannerRoom()) return null;
  return (
    <LinearGradient
      colors={gradient}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      // Its room stays for as long as the rows below are read.
      aria-hidden={isOver}
      style={[styles.banner, isOver && styles.over]}
    >
      <View style={styles.left}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{t('promoteLike.firstPressLimited')}</Text>
        </View>
        <Text style={styles.title}>{t('promoteLike.Title', { minutes: 30 })}</Text>
      </View>
      <View style={styles.right}>
        <Text style={styles.small}>{t('promoteLike.remaining')}</Text>
        <FreeLikeTime style={styles.time} />
      </View>
    </LinearGradient>
  );
}
