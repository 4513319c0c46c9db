import { ActionSheetHost } from '@/components/ActionSheetHost/ActionSheetHost';
import { CropHost } from '@/components/PictureCropper/CropHost';

/** Draws what the system has no such thing for. Mounted once, beside the navigator. */
export function PlatformHosts() {
  return (
    <>
      <ActionSheetHost />
      <CropHost />
    </>
  );
}
