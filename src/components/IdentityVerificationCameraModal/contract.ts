import type { PickedImage } from '@/platform/imagePicker/contract';

export interface IdentityVerificationCameraModalProps {
  isVisible: boolean;
  /** Called with each photo; the caller then hides the camera. */
  onComplete: (photo: PickedImage) => void;
  onClose: () => void;
}
