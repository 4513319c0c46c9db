/*
 * Frames any picker in a bottom sheet with an optional heading above it and two buttons below. It
 * holds no state and its sheet is always visible, so it goes away when the parent stops rendering
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

/**
 * Both buttons take an equal share of the row, however long their words are.
 */
const styles = StyleSheet.create({
  content: { padding: unit * 8 },
  title: {
    marginBottom: unit * 4,
    textAlign: 'center',
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: unit * 4 },
  button: { flex: 1 },
});

export interface PickerDialogProps {
  /**
   * Names the sheet as well; when it is missing or empty, no heading is drawn.
   */
  title?: string;
  /**
   * The default is looked up at each render, not when the module loads.
   */
  confirmText?: string;
  /**
   * Carries no value: the parent holds the choice and hands it on itself.
   */
  onConfirm: () => void;
  /**
   * Serves both the cancel button and the dismissal of the sheet.
   */
  onCancel: () => void;
  children: ReactNode;
}

/** The sheet in which a picker stands where the system has no dialog of its own for it. */
export const PickerDialog = ({
  title,
  confirmText = t('common.OK'),
  onConfirm,
  onCancel,
  children,
}: PickerDialogProps) => (
  <BottomSheet isVisible name={title ?? ''} onDismiss={onCancel}>
    <View style={styles.content}>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      {children}
      <View style={styles.buttons}>
        <TextButton
          text={t('common.Cancel')}
          textColor={theme.colors.greyText.hex}
          onPress={onCancel}
          style={styles.button}
        />
        <TextButton text={confirmText} onPress={onConfirm} style={styles.button} />
      </View>
    </View>
  </BottomSheet>
);
