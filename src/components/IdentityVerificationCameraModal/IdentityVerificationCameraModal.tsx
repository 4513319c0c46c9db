import { CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Overlay } from '@/components/Overlay/Overlay';
import { requestPermission } from '@/components/permissions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { framedPhoto } from '@/platform/imagePicker/croppedPhoto';

import { CameraFrame } from './CameraFrame';
import type { IdentityVerificationCameraModalProps } from './contract';
import { CameraFrameRatio, framedPart } from './frame';

// As the photo will be: the frame lies in the middle of both.
const styles = StyleSheet.create({ preview: { width: '100%', aspectRatio: 3 / 4 } });

function Camera({ onComplete, onClose }: Omit<IdentityVerificationCameraModalProps, 'isVisible'>) {
  const camera = useRef<CameraView>(null);
  const [isAllowed, setAllowed] = useState(false);
  const [isReady, setReady] = useState(false);
  const [isBusy, setBusy] = useState(false);

  useEffect(() => {
    void requestPermission('camera').then((status) => {
      if (status === 'granted') return setAllowed(true);
      showAlert(
        t('imagePickerActionSheet.OpenCameraErrorTitle'),
        t('imagePickerActionSheet.OpenCameraErrorMessage'),
      );
    });
  }, []);

  const takePhoto = async () => {
    setBusy(true);
    try {
      const photo = await camera.current?.takePictureAsync({ quality: 1 });
      // The member may have closed the camera meanwhile.
      if (!photo || !camera.current) return;
      onComplete(await framedPhoto(photo.uri, framedPart(photo), CameraFrameRatio));
    } catch {
      // The member wants another photo, or there was none: the camera is ready again.
    } finally {
      setBusy(false);
    }
  };

  return (
    <CameraFrame isReady={isReady} isBusy={isBusy} onShutter={() => void takePhoto()} onClose={onClose}>
      {isAllowed && (
        <CameraView
          ref={camera}
          facing="back"
          ratio="4:3"
          onCameraReady={() => setReady(true)}
          style={styles.preview}
        />
      )}
    </CameraFrame>
  );
}

/** Photographs a document, which the member then trims. */
export const IdentityVerificationCameraModal = ({
  isVisible,
  onComplete,
  onClose,
}: IdentityVerificationCameraModalProps) => (
  <Overlay
    isVisible={isVisible}
    name={t('identityVerificationCameraModal.TakePhotoGuide')}
    onDismiss={onClose}
    onPressBeside={null}
  >
    <Camera onComplete={onComplete} onClose={onClose} />
  </Overlay>
);
