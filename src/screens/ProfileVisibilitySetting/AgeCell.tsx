/*
 * Draws one age as a bordered box whose fill, border and text change colour together when it is
 * chosen. The cell holds no state: the grid passes in the width and whether the age is chosen, and
 * a press hands the age back to it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes } = theme;

/** As high as a finger needs it, with the gap to the next one. */
export const cellHeight = 22 * unit;

/**
 * The gap between boxes is padding inside the pressable cell, not a margin, so a finger that lands
 * between two boxes still presses one of them.
 */
const styles = StyleSheet.create({
  cell: { height: cellHeight, padding: 1.5 * unit },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.textBorder.hex,
    borderRadius: 3 * unit,
    backgroundColor: colors.white.hex,
  },
  chosen: { borderColor: colors.quorelPurple.hex, backgroundColor: colors.quorelPurple.hex },
  text: { color: colors.blackPrimary.hex, fontSize: fontSizes.small.pixels },
  chosenText: { color: colors.white.hex },
});

interface AgeCellProps {
  age: number;
  width: number;
  isChosen: boolean;
  /** Always the same function: a drag draws only the cells that change. */
  onPress: (age: number) => void;
}

/**
 * `memo` compares the props one by one, so an `onPress` made anew on each render would redraw the
 * whole grid at every step of a drag.
 */
export const AgeCell = memo(function AgeCell({ age, width, isChosen, onPress }: AgeCellProps) {
  return (
    <Pressable chosen={isChosen} onPress={() => onPress(age)} style={[styles.cell, { width }]}>
      <View style={[styles.box, isChosen && styles.chosen]}>
        <Text numberOfLines={1} style={[styles.text, isChosen && styles.chosenText]}>
          {t('settings.profileVisibilitySetting.Age', { age })}
        </Text>
      </View>
    </Pressable>
  );
});
