import { memo, useEffect, useEffectEvent, useState, type ComponentProps, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { theme } from '@/theme/theme';

import { useIsUnasked, useTurn, WithoutTurns } from './OneAtATime';
import { StackLayer } from './StackLayer';
import { WindowLayer } from './WindowLayer';

export interface OverlayProps {
  isVisible: boolean;
  /** What a reading voice calls it: its title, as a rule. */
  name: string;
  /**
   * "window" lies above everything. "stack" fills the view in which it stands: screens that open over that
   * view cover it, and it is still there after them.
   */
  place?: 'window' | 'stack';
  /** A tap beside the content, the back button, the Escape key. Without it, the overlay can't be left that way. */
  onDismiss?: () => void;
  /** Where a tap beside the content does something else; `null` where it does nothing. */
  onPressBeside?: (() => void) | null;
  /** Called once it has come in. */
  onShown?: () => void;
  /** Called once it has gone: only then may a screen be opened or the content be emptied. */
  onHidden?: () => void;
  /** How dark the screen below becomes. */
  backdropOpacity?: number;
  /** An alert lies over all other overlays. */
  isAlert?: boolean;
  testID?: string;
  /** Built afresh at each opening, and kept as it was last while it leaves. */
  children: ReactNode;
  /** How the content comes in, told from 0 (away) to 1 (here). It fades without it. */
  motion?: (progress: Animated.Value) => ComponentProps<typeof Animated.View>['style'];
}

const arrivalMs = 200;
const departureMs = 160;
/** The second tap of a double one must not hit the screen below. */
const heldAfterLeavingMs = 240;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.black.hex },
});

/** Screens empty their lists and texts as they close an overlay: nobody sees it. */
const UntilLeaving = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => <WithoutTurns>{children}</WithoutTurns>,
  (_, next) => next.isLeaving,
);

/**
 * What lies over a screen and takes its touches: the ground of all modals, sheets and alerts. It knows where
 * to lie, dims what is below, holds the keyboard's focus and waits for its turn among `OneAtATime`.
 */
export function Overlay({
  isVisible: isWanted,
  name,
  place = 'window',
  onDismiss,
  onPressBeside = onDismiss,
  onShown,
  onHidden,
  backdropOpacity = 0.5,
  isAlert = false,
  testID,
  children,
  motion = (progress) => ({ opacity: progress }),
}: OverlayProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState({ isVisible: false, isMounted: false, opening: 0 });
  const isUnasked = useIsUnasked();
  const isVisible = useTurn(isWanted || shown.isMounted) && isWanted;
  if (shown.isVisible !== isVisible) {
    setShown({ isVisible, isMounted: true, opening: shown.opening + Number(isVisible) });
  }

  const settled = useEffectEvent(() => {
    if (isVisible) return onShown?.();
    setShown((last) => ({ ...last, isMounted: false }));
    onHidden?.();
  });
  useEffect(() => {
    if (!shown.isMounted) return undefined;
    const move = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: isVisible ? arrivalMs : departureMs,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    const whole = isVisible ? move : Animated.sequence([move, Animated.delay(heldAfterLeavingMs)]);
    whole.start(({ finished }) => finished && settled());
    return () => whole.stop();
  }, [isVisible, shown.isMounted, progress]);

  if (!shown.isMounted) return null;
  const Layer = place === 'window' ? WindowLayer : StackLayer;
  const dimmed = progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] });
  return (
    <Layer
      name={name}
      role={isAlert ? 'alertdialog' : 'dialog'}
      isUrgent={isAlert}
      isUnasked={isUnasked}
      opening={shown.opening}
      isLeaving={!isVisible}
      onBack={() => isVisible && onDismiss?.()}
      testID={testID}
    >
      <Animated.View style={[styles.backdrop, { opacity: dimmed }]} />
      <Pressable
        style={StyleSheet.absoluteFill}
        disabled={!onPressBeside}
        // Whoever doesn't see it has the back button, the Escape key or a gesture of the reading voice.
        accessible={false}
        onPress={() => onPressBeside?.()}
        testID="Backdrop"
      />
      <Animated.View pointerEvents={isVisible ? 'box-none' : 'none'} style={[styles.fill, motion(progress)]}>
        <UntilLeaving key={shown.opening} isLeaving={!isVisible}>
          {children}
        </UntilLeaving>
      </Animated.View>
      <PressGuard key={shown.opening} isLeaving={!isVisible} />
    </Layer>
  );
}
