/*
 * Draws the cropper for the first request in `drawnCrops`, loading its code when it is first
 * needed, and keeps the last picture for fading once it is answered.
 */
import { Suspense } from 'react';

import { lazyPart } from '@/components/lazyPart';
import { UnderWay } from '@/components/PlatformHosts/UnderWay';
import { useFirst } from '@/components/PlatformHosts/useFirst';
import { useLast } from '@/components/PlatformHosts/useLast';
import { drawnCrops } from '@/platform/imagePicker/drawnCrops';

const PictureCropper = lazyPart(async () => (await import('./PictureCropper')).PictureCropper);

/** Shows the photo that the image picker wants to have cropped. */
export function CropHost() {
  const first = useFirst(drawnCrops);
  // The cropper takes its starting view from the picture at mounting alone, so the key on
  // `picture.id` gives another picture a fresh one.
  const picture = useLast(first);
  return (
    picture && (
      <Suspense fallback={<UnderWay />}>
        <PictureCropper key={picture.id} picture={picture} isVisible={first !== undefined} />
      </Suspense>
    )
  );
}
