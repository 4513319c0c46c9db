import { useEffect } from 'react';

import { ActionSheetHost } from '@/components/ActionSheetHost/ActionSheetHost';
import { AlertHost } from '@/components/AlertHost/AlertHost';
import { CropHost } from '@/components/PictureCropper/CropHost';

import { pressBySpace } from './pressBySpace';

/** Draws what a browser has no such thing for. Mounted once, beside the navigator. */
export function PlatformHosts() {
  useEffect(pressBySpace, []);
  return (
    <>
      <CropHost />
      <ActionSheetHost />
      <AlertHost />
    </>
  );
}
