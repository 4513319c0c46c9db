import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import clock from '@assets/icons/meet-up-post/instant-date-clock-yellow.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { calcTimerText } from '@/features/unlimitedFreeLike/calcTimerText';
import { remainingSecSelector } from '@/features/unlimitedFreeLike/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const bold = fontWeights.bold.numerical;

const styles = StyleSheet.create({
  balloon: { marginBottom: 4 * unit, alignItems: 'center' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    minHeight: 22 * unit,
    paddingHorizontal: 8 * unit,
    borderRadius: 11 * unit,
  },
  tip: {
    width: 7 * unit,
    height: 7 * unit,
    marginTop: -4 * unit,
    transform: [{ rotate: '45deg' }],
    zIndex: -1,
    backgroundColor: colors.lightRose.hex,
  },
  clock: { width: 9 * unit, height: 9 * unit },
  title: { flexShrink: 1, color: colors.white.hex, fontSize: fontSizes.small.pixels, fontWeight: bold },
  remaining: { color: colors.white.hex, fontSize: fontSizes.smallest.pixels },
  time: {
    color: colors.meetupYellow.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: bold,
    fontVariant: ['tabular-nums'],
  },
});

const gradient = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;

/** Ticks alone: whatever holds the balloon is drawn once. */
function Timer() {
  const remainingSec = useAppSelector(remainingSecSelector);
  return <Text style={styles.time}>{calcTimerText(remainingSec)}</Text>;
}

/**
 * Says above the like button that likes cost nothing for a while, and for how long still. `tipAt` tells how far
 * right of the middle that button is, in points.
 */
export function PromoteLikeBalloon({ tipAt }: { tipAt: number }) {
  const isRunning = useAppSelector((state) => remainingSecSelector(state) > 0);
  if (!isRunning) return null;
  return (
    <View pointerEvents="none" style={styles.balloon}>
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.bar}>
        <Image source={clock} resizeMode="contain" style={styles.clock} />
        <Text style={styles.title}>{t('promoteLike.Title', { minutes: 30 })}</Text>
        <View>
          <Text style={styles.remaining}>{t('promoteLike.remaining')}</Text>
          <Timer />
        </View>
      </LinearGradient>
      <View style={[styles.tip, { left: tipAt }]} />
    </View>
  );
}
