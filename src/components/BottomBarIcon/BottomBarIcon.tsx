import { Image, StyleSheet, useWindowDimensions, View, type ImageSourcePropType } from 'react-native';

import { fittedFontSize } from '@/components/fittedFontSize';
import { Text } from '@/components/Text/Text';
import { textWidth } from '@/components/textWidth';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

export interface BottomBarIconProps {
  focused: boolean;
  imageSource: ImageSourcePropType;
  label: string;
  /** How many tabs share the window. */
  tabCount: number;
  /** A short text such as "N" or "99+"; none shows no badge. */
  badge?: string;
  testID?: string;
}

const styles = StyleSheet.create({
  wrapper: { alignItems: 'center' },
  icon: { width: 26, height: 26 },
  label: { marginTop: 2, textAlign: 'center' },
  badge: {
    position: 'absolute',
    top: -4,
    left: '50%',
    marginLeft: 4,
    minWidth: 18,
    height: 18,
    borderRadius: 9,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.badgeRed.hex,
  },
  badgeText: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.smallest.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** Between two names. */
const gap = 6;

/** How far a name may reach into its neighbours' room, if it needs more with usual letters. */
const overhang = 6;

/** What a badge says, in words. */
export function badgeName(badge: string | undefined): string | undefined {
  if (!badge) return undefined;
  return Number.parseInt(badge, 10) ? t('common.Unread', { count: badge }) : t('common.News');
}

const size = theme.fontSizes.smallest.pixels;

/** Larger letters make no name wider than its own place. In whole points: a rounded share would take one off its size. */
const roomFor = (label: string, place: number) =>
  Math.max(place - gap, Math.min(place + 2 * overhang, Math.ceil(size * textWidth(label))));

/** What a bottom tab draws for itself. */
export function BottomBarIcon({ focused, imageSource, label, tabCount, badge, testID }: BottomBarIconProps) {
  // A wider one would reach past the window's edge.
  const width = Math.min(72, useWindowDimensions().width / tabCount - 2);
  const room = roomFor(label, width);
  const color = focused ? theme.colors.quorelPurple.hex : theme.colors.tabInactive.hex;
  return (
    <View style={[styles.wrapper, { width }]} testID={testID}>
      <Image source={imageSource} resizeMode="contain" tintColor={color} style={styles.icon} />
      <Text
        numberOfLines={1}
        style={[
          styles.label,
          {
            color,
            width: room,
            maxWidth: room,
            fontSize: fittedFontSize(label, room, size),
            fontWeight: theme.fontWeights[focused ? 'bold' : 'medium'].numerical,
          },
        ]}
      >
        {label}
      </Text>
      {badge ? (
        <View accessibilityRole="image" accessibilityLabel={badgeName(badge)} style={styles.badge}>
          <Text style={styles.badgeText}>{badge}</Text>
        </View>
      ) : null}
    </View>
  );
}
