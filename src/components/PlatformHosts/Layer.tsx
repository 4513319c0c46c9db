import { useEffect, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { Animated, Modal, Platform, Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/theme/theme';

import { focusFirst, raise } from './raise';

interface Props {
  /** Which edge the content stands on; otherwise it stands in the middle. */
  atBottom?: boolean;
  /** A press beside the content. */
  onOutsidePress: () => void;
  /** The Escape key, or the back button. */
  onDismiss: () => void;
  children: ReactNode;
}

/** The second tap of a double one lands beside the content that the first one opened. */
const doubleTapMs = 400;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.nearlyBlack.rgba(0.45) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  bottom: { flex: 1, justifyContent: 'flex-end' },
});

/** What the client shows in the system's place: above everything, there at once, gone at once. */
export function Layer({ atBottom = false, onOutsidePress, onDismiss, children }: Props) {
  const content = useRef<ComponentRef<typeof View>>(null);
  const [progress] = useState(() => new Animated.Value(0));
  const [openedAt] = useState(Date.now);
  useEffect(() => {
    raise(content.current);
    focusFirst(content.current);
    Animated.timing(progress, { toValue: 1, duration: 130, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [progress]);
  const move = atBottom
    ? { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [48, 0] }) }
    : { scale: progress.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] }) };
  return (
    <Modal transparent statusBarTranslucent animationType="none" onRequestClose={onDismiss}>
      <Animated.View style={[styles.fill, { opacity: progress }]}>
        <Pressable
          style={styles.scrim}
          onPress={() => Date.now() - openedAt > doubleTapMs && onOutsidePress()}
          accessible={false}
          tabIndex={-1}
          importantForAccessibility="no-hide-descendants"
          testID="scrim"
        />
        <Animated.View
          ref={content}
          pointerEvents="box-none"
          style={[atBottom ? styles.bottom : styles.middle, { transform: [move] }]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}
