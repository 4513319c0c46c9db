import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type Animated } from 'react-native';

import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { KeyboardSpace } from '@/components/KeyboardSpace/KeyboardSpace';
import { Overlay, type OverlayProps } from '@/components/Overlay/Overlay';
import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

import { SheetDrag } from './SheetDrag';

export interface BottomSheetProps extends Omit<OverlayProps, 'motion' | 'isAlert'> {
  /** In points. Without it the sheet is as high as its content; it never covers the whole window. */
  height?: number;
  /** A short bar at the upper edge, for sheets without a header of their own. */
  hasGrip?: boolean;
  /** Stands in the middle of the upper edge, half of it above the sheet, in a box of `crestSide` points. */
  crest?: ReactNode;
  children: ReactNode;
}

export const crestSide = 76;

/** This much of the screen below stays in sight. */
const leastRest = 0.08;

const styles = StyleSheet.create({
  edge: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.colors.white.hex,
  },
  crest: {
    zIndex: 1,
    alignSelf: 'center',
    width: crestSide,
    height: crestSide,
    marginBottom: -crestSide / 2,
  },
  grip: {
    alignSelf: 'center',
    width: 36,
    height: 4,
    marginVertical: 8,
    borderRadius: 2,
    backgroundColor: theme.colors.lightGray.hex,
  },
});

/**
 * Rises from the lower edge with whatever stands in it, and is swiped away where it has an `onDismiss`. Inside,
 * the kit's `List` and `SheetScrollView` scroll; a list needs a sheet with a `height`. Fields stay above the keyboard.
 */
export function BottomSheet({ height, hasGrip = false, crest, children, ...overlay }: BottomSheetProps) {
  const window = useWindowDimensions();
  const isStill = useReducedMotion();
  const rise = (progress: Animated.Value) =>
    isStill
      ? { opacity: progress }
      : {
          transform: [
            { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [window.height, 0] }) },
          ],
        };
  return (
    <Overlay {...overlay} motion={rise}>
      <KeyboardSpace>
        <View pointerEvents="box-none" style={styles.edge}>
          <SheetDrag onAway={overlay.onDismiss}>
            {crest !== undefined && <View style={styles.crest}>{crest}</View>}
            <View style={[styles.sheet, { height, maxHeight: window.height * (1 - leastRest) }]}>
              {hasGrip && <View style={styles.grip} />}
              {children}
              <FootSpace />
            </View>
          </SheetDrag>
        </View>
      </KeyboardSpace>
    </Overlay>
  );
}
