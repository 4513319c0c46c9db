import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, Modal, Platform, Pressable, StyleSheet } from 'react-native';

import { theme } from '@/theme/theme';

import { useTurn } from './OneAtATime';

export interface FadeModalProps {
  isVisible: boolean;
  children: ReactNode;
  /** A tap beside the content, or the system's back key. Without it, the modal can't be left that way. */
  onDismiss?: () => void;
  /** Called once the modal has faded in. */
  onShown?: () => void;
  /** Called once the modal has gone: only then may another one open. */
  onHidden?: () => void;
  backdropOpacity?: number;
  testID?: string;
}

const fadeMs = 200;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.black.hex },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/** Content in the middle of a dimmed screen, fading in and out. */
export function FadeModal({
  isVisible: isWanted,
  children,
  onDismiss,
  onShown,
  onHidden,
  backdropOpacity = 0.5,
  testID,
}: FadeModalProps) {
  const [isMounted, setMounted] = useState(false);
  const isVisible = useTurn(isWanted || isMounted) && isWanted;
  const [progress] = useState(() => new Animated.Value(0));
  if (isVisible && !isMounted) setMounted(true);

  const settled = useEffectEvent(() => {
    if (isVisible) return onShown?.();
    setMounted(false);
    onHidden?.();
  });
  useEffect(() => {
    if (!isMounted) return undefined;
    const fade = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: fadeMs,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({ finished }) => finished && settled());
    return () => fade.stop();
  }, [isVisible, isMounted, progress]);

  if (!isMounted) return null;
  return (
    <Modal transparent statusBarTranslucent animationType="none" onRequestClose={onDismiss} testID={testID}>
      <Animated.View style={[styles.fill, { opacity: progress }]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!onDismiss}
          onPress={onDismiss}
          testID="Backdrop"
          style={[styles.backdrop, { opacity: backdropOpacity }]}
        />
        <KeyboardAvoidingView
          behavior={Platform.OS === 'ios' ? 'padding' : undefined}
          pointerEvents="box-none"
          style={styles.content}
        >
          {children}
        </KeyboardAvoidingView>
      </Animated.View>
    </Modal>
  );
}
