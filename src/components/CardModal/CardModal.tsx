import { use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import close from '@assets/icons/modal/close_white.webp';

import { FadeModal, type FadeModalProps } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  card: {
    width: '80%',
    maxWidth: unit * 170,
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: unit * 8,
    backgroundColor: theme.colors.white.hex,
  },
  close: {
    minWidth: 44,
    minHeight: 44,
    marginTop: unit * 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: unit * 7.5, height: unit * 7.5 },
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
    <Pressable
      accessibilityLabel={t('common.Close')}
      onPress={onPressCloseButton}
      testID="CloseButton"
      style={styles.close}
    >
      <Image source={close} resizeMode="contain" style={styles.icon} />
    </Pressable>
  </FadeModal>
);
