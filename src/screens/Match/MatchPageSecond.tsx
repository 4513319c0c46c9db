import { StyleSheet } from 'react-native';

import background from '@assets/backgrounds/match/background.webp';
import illustration from '@assets/backgrounds/match-page2.webp';

import { Image } from '@/components/Image/Image';
import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 28 * unit, paddingHorizontal: 10 * unit },
  // Ends above the words.
  illustration: { width: '100%', height: '66%' },
});

/** What the first match is good for, told in a picture. */
export const MatchPageSecond = () => (
  <ImageBackground source={background} style={styles.page}>
    <Image source={illustration} resizeMode="contain" style={styles.illustration} />
  </ImageBackground>
);
