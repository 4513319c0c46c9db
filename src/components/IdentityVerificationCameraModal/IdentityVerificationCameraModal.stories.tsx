import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { Image } from '@/components/Image/Image';
import { TextButton } from '@/components/TextButton/TextButton';
import { t } from '@/localization/translate';
import { Layout } from '@/theme/layout';

import { CameraFrame } from './CameraFrame';
import { IdentityVerificationCameraModal } from './IdentityVerificationCameraModal';

const styles = StyleSheet.create({
  screen: { height: Layout.screen.height },
  preview: { width: '100%', aspectRatio: 3 / 4 },
});

function Camera() {
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <TextButton text={t('imagePickerActionSheet.TakeAPicture')} onPress={() => setVisible(true)} />
      <IdentityVerificationCameraModal isVisible={isVisible} onComplete={close} onClose={close} />
    </>
  );
}

export const stories: Stories = {
  'takes a photo': Camera,
  'as phones show it': () => (
    <View style={styles.screen}>
      <CameraFrame isReady onShutter={() => undefined} onClose={() => undefined}>
        <Image source={memberPicture(101)} style={styles.preview} />
      </CameraFrame>
    </View>
  ),
};
