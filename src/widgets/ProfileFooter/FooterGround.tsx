import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  ground: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 64 * unit, pointerEvents: 'none' },
});

const { white } = theme.colors;
const fade = [white.rgba(0), white.rgba(0.9), white.hex] as const;
const fadeStops = [0, 0.45, 1] as const;

/** Keeps the texts that scroll past below from running into the buttons. */
export const FooterGround = () => (
  <LinearGradient colors={fade} locations={fadeStops} style={styles.ground} />
);
