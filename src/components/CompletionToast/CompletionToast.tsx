import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Toast } from '@/components/Toast/Toast';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  // At the top of its screen, wherever among the others it stands there, and over all of them.
  outer: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 0,
    alignItems: 'center',
    zIndex: 1,
    elevation: 100,
  },
  box: {
    position: 'absolute',
    top: 95 * unit,
    width: 70 * unit,
    minHeight: 65 * unit,
    paddingTop: 18 * unit,
    paddingBottom: 5 * unit,
    paddingHorizontal: 2.5 * unit,
  },
  centred: { top: Layout.screen.height / 2 - 40 * unit },
  icon: { width: 40, height: 30 },
});

export interface CompletionToastProps {
  icon: ImageSourcePropType;
  /** Already translated. */
  message: string;
  /** Without it the box stays until the screen removes it. */
  withAnimation?: boolean;
  /** Milliseconds of the fade-in, and again of the fade-out. */
  duration?: number;
  onCompletion?: () => void;
  /** In the middle of the screen. */
  verticalCentering?: boolean;
}

/** Says once that something has been done: a box that fades in and out again. Mount it anew to repeat it. */
export const CompletionToast = ({
  icon,
  message,
  withAnimation = true,
  duration = 1000,
  onCompletion,
  verticalCentering = false,
}: CompletionToastProps) => (
  <View style={styles.outer} pointerEvents="none">
    <Toast
      icon={icon}
      message={message}
      fadeMs={duration}
      shownMs={0}
      stays={!withAnimation}
      onCompletion={onCompletion}
      style={[styles.box, verticalCentering && styles.centred]}
      iconStyle={styles.icon}
    />
  </View>
);
