import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Layer } from '@/components/PlatformHosts/Layer';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const unit = theme.sizes.base.pixels;

const styles = StyleSheet.create({
  card: {
    margin: unit * 6,
    borderRadius: unit * 8,
    padding: unit * 8,
    backgroundColor: theme.colors.white.hex,
  },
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
  title?: string;
  confirmText?: string;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** The card in which a picker stands where the system has no dialog of its own for it. */
export const PickerDialog = ({
  title,
  confirmText = t('common.OK'),
  onConfirm,
  onCancel,
  children,
}: PickerDialogProps) => (
  <Layer atBottom onOutsidePress={onCancel} onDismiss={onCancel}>
    <View role="dialog" aria-modal aria-label={title} style={styles.card}>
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
  </Layer>
);
