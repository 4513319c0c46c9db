import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

export interface FloatingPillProps {
  /** Already translated. */
  text: string;
  onPress: () => void;
  /** For what has been done and can be taken back. */
  isDone?: boolean;
}

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 5 * unit, left: 0, right: 0, alignItems: 'center' },
  pill: {
    minWidth: 80 * unit,
    minHeight: 24 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12 * unit,
    borderRadius: 12 * unit,
    boxShadow: theme.boxShadow.card,
    elevation: 10,
    backgroundColor: colors.quorelPurple.hex,
  },
  done: { backgroundColor: colors.paleBlue.hex },
  text: { color: colors.white.hex, fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
  doneText: { color: colors.quorelPurple.hex },
});

/** The one thing to do on a screen, over the end of its list. */
export function FloatingPill({ text, onPress, isDone = false }: FloatingPillProps) {
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <Pressable style={[styles.pill, isDone && styles.done]} onPress={onPress}>
        <Text style={[styles.text, isDone && styles.doneText]}>{text}</Text>
      </Pressable>
      {/* The second press of a double one would take back what the first has done. */}
      <PressGuard key={String(isDone)} />
    </View>
  );
}
