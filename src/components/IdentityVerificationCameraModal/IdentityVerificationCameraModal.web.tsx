import { useEffect, useEffectEvent } from 'react';

import { openCamera } from '@/components/imagePicker/imagePicker';

import type { IdentityVerificationCameraModalProps } from './contract';
import { CameraFrameRatio } from './frame';

/** A phone's browser opens the camera of its system, others let the member choose a file. */
export function IdentityVerificationCameraModal({
  isVisible,
  onComplete,
  onClose,
}: IdentityVerificationCameraModalProps) {
  const open = useEffectEvent(async () => {
    let isTaken = false;
    await openCamera(
      (photo) => {
        isTaken = true;
        onComplete(photo);
      },
      true,
      { shape: CameraFrameRatio, facing: 'back' },
    );
    if (!isTaken) onClose();
  });
  useEffect(() => {
    if (isVisible) void open();
  }, [isVisible]);
  return null;
}
