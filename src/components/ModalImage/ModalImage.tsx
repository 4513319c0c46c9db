import { useState } from 'react';
import { Modal, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Image } from '@/components/Image/Image';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

const styles = StyleSheet.create({
  scene: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.black.hex, opacity: 0.5 },
});

export interface ModalImageProps {
  visible: boolean;
  image: ImageSourcePropType;
  /** In points. */
  width: number;
  height: number;
}

/** One picture over a dimmed screen. A member closes it; it comes again when `visible` turns true anew. */
export function ModalImage({ visible, image, width, height }: ModalImageProps) {
  const [shown, setShown] = useState({ wished: visible, isShown: visible });
  if (shown.wished !== visible) setShown({ wished: visible, isShown: visible });
  const close = () => setShown({ wished: visible, isShown: false });
  return (
    <Modal
      visible={shown.isShown}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={close}
    >
      <View style={styles.scene} accessibilityViewIsModal>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.Close')}
          onPress={close}
          style={styles.backdrop}
        />
        <Image source={image} resizeMode="contain" style={{ width, height }} />
      </View>
    </Modal>
  );
}
