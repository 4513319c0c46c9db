/*
 * Covers its parent with a coloured layer that holds a card icon and a translated text, and goes
 * away for good at the first touch. Whether it is shown is kept only in its own state, so it
 * appears again whenever it is mounted anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import yellowCard from '@assets/icons/yellow_card/userDetail_yellowcard.webp';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

/**
 * The layer fills its parent and takes no room in the layout, so the parent has to have a size.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12 * unit,
    backgroundColor: theme.colors.yellowCardView.hex,
  },
  card: { width: 40 * unit, height: 40 * unit },
  text: {
    marginTop: 6 * unit,
    color: theme.colors.blackPrimary.hex,
    fontSize: theme.fontSizes.larger.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** Lies over the photo of a member who has been cautioned, until it is touched. */
export function MainProfileImageYellowCardView() {
  const [isShown, setShown] = useState(true);
  // With the layer, its Pressable goes too, and touches reach what lies below.
  if (!isShown) return null;
  return (
    <Pressable onPress={() => setShown(false)} style={styles.layer}>
      <Image source={yellowCard} resizeMode="contain" style={styles.card} />
      <Text {...balanced} style={styles.text}>
        {t('profileDetail.yellowCard')}
      </Text>
    </Pressable>
  );
}
