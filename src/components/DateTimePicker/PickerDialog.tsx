import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const unit = theme.sizes.base.pixels;

const styles = StyleSheet.create({
  ground: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: unit * 6,
    backgroundColor: theme.colors.modalBackground.hex,
  },
  card: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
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
  isVisible: boolean;
  title?: string;
  confirmText?: string;
  onConfirm: () => void;
  onCancel: () => void;
  children: ReactNode;
}

/** The card in which a picker stands where the system has no dialog of its own for it. */
export const PickerDialog = ({
  isVisible,
  title,
  confirmText = t('common.OK'),
  onConfirm,
  onCancel,
  children,
}: PickerDialogProps) => (
  <Modal visible={isVisible} transparent statusBarTranslucent animationType="fade" onRequestClose={onCancel}>
    <View style={styles.ground}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.Close')}
        focusable={false}
        onPress={onCancel}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.card} accessibilityViewIsModal>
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
    </View>
  </Modal>
);
