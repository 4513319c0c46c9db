import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { leavesKeyboard } from '@/components/leavesKeyboard';

import { doubleTapMs } from './doubleTapMs';
import { holdKeys } from './holdKeys';
import { holdTouch } from './holdTouch';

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
