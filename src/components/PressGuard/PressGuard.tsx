import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

/** Nobody reads and answers quicker: such a press is the second of a double one. */
const doubleTapMs = 400;

interface PressGuardProps {
  isLeaving?: boolean;
  /** Where it lies, if not over everything. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes the presses on what has just come: they were meant for what lay there before. Drawn last, with a `key` that
 * changes with what lies below, and for as long as that `isLeaving`.
 */
export function PressGuard({ isLeaving = false, style = StyleSheet.absoluteFill }: PressGuardProps) {
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setNew, doubleTapMs, false);
    return () => clearTimeout(timer);
  }, []);
  // Phones leave out views that draw nothing, unless told otherwise.
  return isNew || isLeaving ? <View collapsable={false} testID="PressGuard" style={style} /> : null;
}
