/*
 * Draws a picture with a title and a caption over it, all of it one button that opens the
 * PreLiveExplanation route. It checks nothing about the member itself: the page decides who gets
 * to see it.
 */
import { StyleSheet, View } from 'react-native';

import picture from '@assets/banner/mypage_live_banner.webp';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The picture fills the banner absolutely and is rendered first, so the texts lie on top of it.
 * Hidden overflow cuts it to the rounded corners, and the minimum height lets the banner grow with
 * longer texts.
 */
const styles = StyleSheet.create({
  place: { paddingVertical: 4 * unit, paddingHorizontal: 15 * unit },
  banner: {
    minHeight: 46 * unit,
    justifyContent: 'center',
    gap: 2 * unit,
    paddingVertical: 6 * unit,
    paddingLeft: 9 * unit,
    // Beside them the picture shows somebody.
    paddingRight: '36%',
    borderRadius: 5 * unit,
    overflow: 'hidden',
  },
  title: { color: colors.white.hex, fontWeight: fontWeights.moreBold.numerical },
  caption: { color: colors.white.hex, fontSize: fontSizes.smallest.pixels },
});

/**
 * Completes the translation key: 'BannerTitle' becomes 'mainUserProfile.LiveBannerTitle'.
 */
const text = (key: string) => t(`mainUserProfile.Live${key}`);

/** Leads a woman to her own live. */
export const LiveBanner = () => (
  <Pressable
    accessibilityLabel={`${text('Streaming')}, ${text('BannerTitle')}`}
    onPress={() => navigateTo(RouteName.PreLiveExplanation)}
    style={styles.place}
  >
    <View style={styles.banner}>
      <Image source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <Text {...balanced} style={styles.title}>
        {text('BannerTitle')}
      </Text>
      <Text {...balanced} style={styles.caption}>
        {text('BannerCaption')}
      </Text>
    </View>
  </Pressable>
);
