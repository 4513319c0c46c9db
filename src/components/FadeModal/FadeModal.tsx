/*
 * Centres its children in an Overlay, inside a KeyboardSpace, and hands the other properties on
 * unchanged.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardSpace } from '@/components/KeyboardSpace/KeyboardSpace';
import { Overlay, type OverlayProps } from '@/components/Overlay/Overlay';

/**
 * Callers can't set motion or isAlert here, so Overlay is left to its own defaults for them.
 */
export interface FadeModalProps extends Omit<OverlayProps, 'motion' | 'isAlert'> {
  children: ReactNode;
}

/**
 * Fills the screen to centre the content, which is why the view is box-none: a tap beside the
 * content passes through it to what lies beneath.
 */
const styles = StyleSheet.create({ content: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

/** Content in the middle of a dimmed screen, fading in and out. */
export const FadeModal = ({ children, ...overlay }: FadeModalProps) => (
  <Overlay {...overlay}>
    <KeyboardSpace>
      <View pointerEvents="box-none" style={styles.content}>
        {children}
      </View>
    </KeyboardSpace>
  </Overlay>
);
