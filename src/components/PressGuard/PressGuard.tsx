import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { holdKeys } from './holdKeys';
import { holdTouch } from './holdTouch';

/** Nobody reads and answers quicker: such a press is the second of a double one. */
const doubleTapMs = 400;

/** In browsers, a press beside a field takes the keyboard from it, also from one that has just got it. */
const leavesKeyboard = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

interface PressGuardProps {
  isLeaving?: boolean;
  /** Where it lies, if not over everything. Keys go on pressing then. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Takes the presses on what has just come, also those by Enter and the space bar: they were meant for what lay there
 * before. Drawn last, with a `key` that changes with what lies below, and for as long as that `isLeaving`.
 */
export function PressGuard({ isLeaving = false, style }: PressGuardProps) {
  const guard = useRef<ComponentRef<typeof View>>(null);
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setNew, doubleTapMs, false);
    return () => clearTimeout(timer);
  }, []);
  const isOn = isNew || isLeaving;
  const isWhole = style === undefined;
  useEffect(() => {
    if (isOn) holdTouch(guard.current, isWhole && !isLeaving ? doubleTapMs : 0);
  }, [isOn, isWhole, isLeaving]);
  useEffect(
    () => (isOn && isWhole ? holdKeys(guard.current, isLeaving) : undefined),
    [isOn, isWhole, isLeaving],
  );
  // Phones leave out views that draw nothing, unless told otherwise.
  return isOn ? (
    <View
      ref={guard}
      {...leavesKeyboard}
      collapsable={false}
      testID="PressGuard"
      style={style ?? StyleSheet.absoluteFill}
    />
  ) : null;
}
