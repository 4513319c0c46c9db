import { Layout } from '@/theme/layout';

/** Documents are as large as bank cards. */
export const CameraFrameRatio = 214 / 135;
/** Of the screen, and of the photo's shorter side. */
export const CameraFrameWidthRatio = 0.7;
export const CameraFrameScreenWidth = Layout.screen.width * CameraFrameWidthRatio;
export const CameraFrameHeight = CameraFrameScreenWidth * CameraFrameRatio;

/** What lay in the frame. It stands in the photo's middle, or lies there if the phone was held sideways. */
export function framedPart({ width, height }: { width: number; height: number }) {
  const across = Math.min(width, height) * CameraFrameWidthRatio;
  const along = Math.min(across * CameraFrameRatio, Math.max(width, height));
  const [partWidth, partHeight] = width > height ? [along, across] : [across, along];
  return {
    originX: Math.round((width - partWidth) / 2),
    originY: Math.round((height - partHeight) / 2),
    width: Math.floor(partWidth),
    height: Math.floor(partHeight),
  };
}
