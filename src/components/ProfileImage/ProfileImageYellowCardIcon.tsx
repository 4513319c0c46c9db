import { Image, StyleSheet } from 'react-native';

import yellowCard from '@assets/icons/yellow_card/yellow_card.webp';

import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  card: { position: 'absolute', right: unit * 1.5, bottom: unit * 2, width: unit * 8, height: unit * 8 },
});

/** Marks a member who has been cautioned. */
export const ProfileImageYellowCardIcon = () => (
  <Image source={yellowCard} resizeMode="contain" style={styles.card} />
);
