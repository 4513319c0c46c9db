/*
 * Draws a row of dots in which the active one is stretched into a bar. It keeps no state: the
 * caller owns the index and passes it in. To a screen reader the row is a single element that
 * counts from 1, so index 2 of 4 dots reads "3 / 4".
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/theme/theme';

export interface CarouselPaginationProps {
  dotsLength: number;
  /** Counted from 0. */
  activeDotIndex: number;
  activeDotColor?: string;
  inactiveDotColor?: string;
  /**
   * For the inactive dots alone; the active one stays opaque.
   */
  inactiveDotOpacity?: number;
}

/**
 * The active style is laid over the dot's and changes only its width, from 7 to 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 8 },
  dot: { width: 7, height: 7, borderRadius: 4, marginHorizontal: 4 },
  active: { width: 20 },
});

/** Tells which page of a carousel is shown. */
export const CarouselPagination = ({
  dotsLength,
  activeDotIndex,
  activeDotColor = theme.colors.quorelPurple.hex,
  inactiveDotColor = theme.colors.placeholder.hex,
  inactiveDotOpacity = 0.5,
}: CarouselPaginationProps) => (
  <View style={styles.row} accessible accessibilityLabel={`${activeDotIndex + 1} / ${dotsLength}`}>
    {Array.from({ length: dotsLength }, (_, index) => (
      <View
        key={index}
        style={[
          styles.dot,
          index === activeDotIndex
            ? [styles.active, { backgroundColor: activeDotColor }]
            : { backgroundColor: inactiveDotColor, opacity: inactiveDotOpacity },
        ]}
      />
    ))}
  </View>
);
