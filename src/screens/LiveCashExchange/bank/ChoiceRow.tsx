/*
 * Draws a pressable row with a label, and a tick at its end when it is chosen. It keeps no state:
 * the caller decides which row is chosen and what a press does.
 */
import { Image, StyleSheet } from 'react-native';

import check from '@assets/icons/live/checkbox.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

/**
 * The label takes all the width that is left, which pushes the tick to the right edge and lets a
 * long label wrap before it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    minHeight: 26 * unit,
    paddingHorizontal: 10 * unit,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
  },
  label: { flex: 1, fontSize: theme.fontSizes.medium.pixels },
  check: { width: 9 * unit, height: 9 * unit },
});

interface ChoiceRowProps {
  label: string;
  /**
   * Sets both the tick and aria-checked, so what is seen and what a screen reader says agree.
   */
  isChosen: boolean;
  onPress: () => void;
}

/** One of several; the chosen one has a tick. */
export const ChoiceRow = ({ label, isChosen, onPress }: ChoiceRowProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.row}
  >
    <Text style={styles.label}>{label}</Text>
    {isChosen && <Image source={check} resizeMode="contain" style={styles.check} />}
  </Pressable>
);
