/*
 * Lays a white card with a close button below it into a fading modal, and hands the remaining
 * props on to that modal. The card keeps 8 units plus the safe area's top inset above it; without
 * a provider the inset counts as 0.
 */
import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { FadeModal, type FadeModalProps } from '@/components/FadeModal/FadeModal';
import { theme, unit } from '@/theme/theme';

import { CardCloseButton } from './CardCloseButton';

/**
 * The card may shrink when its content is tall, and clips that content to its rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: unit * 170,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: unit * 8,
    backgroundColor: theme.colors.white.hex,
  },
});

interface CardModalProps extends FadeModalProps {
  children: ReactNode;
  onPressCloseButton: () => void;
}

/** A white card with its cross below it. A tap beside it does nothing, unless `onDismiss` says what. */
export const CardModal = ({ children, onPressCloseButton, ...modal }: CardModalProps) => (
  <FadeModal {...modal}>
    <View style={[styles.card, { marginTop: (use(SafeAreaInsetsContext)?.top ?? 0) + 8 * unit }]}>
      {children}
    </View>
    <CardCloseButton onPress={onPressCloseButton} />
  </FadeModal>
);
