/*
 * A round button at the left or right edge, halfway down its parent, that calls onPress and leaves
 * it to the parent to choose the movie.
 */
import { StyleSheet } from 'react-native';

import left from '@assets/icons/arrow-left.webp';
import right from '@assets/icons/arrow-right.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

/**
 * Width and height, with half of it as radius to make a circle. The top edge sits at 50%, so a
 * margin of -22 brings the centre to the middle. The hitSlop of 20 widens the touch area to 84
 * each way.
 */
const side = 44;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: '50%',
    width: side,
    height: side,
    marginTop: -side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: side / 2,
    backgroundColor: theme.colors.strongBlack.rgba(0.5),
  },
  previous: { left: 4 * unit },
  next: { right: 4 * unit },
  icon: { width: 9 * unit, height: 9 * unit },
});

/**
 * The keys are also names in styles, so one direction picks both picture and edge.
 */
const arrows = { previous: left, next: right };

/** Leads to the movie beside the one that plays. */
export const Arrow = ({ direction, onPress }: { direction: keyof typeof arrows; onPress: () => void }) => (
  <Pressable
    accessibilityLabel={t(`profileMovie.${direction === 'next' ? 'Next' : 'Previous'}`)}
    hitSlop={20}
    style={[styles.button, styles[direction]]}
    onPress={onPress}
  >
    <Image
      source={arrows[direction]}
      resizeMode="contain"
      tintColor={theme.colors.white.hex}
      style={styles.icon}
    />
  </Pressable>
);
