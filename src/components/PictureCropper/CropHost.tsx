import { lazy, Suspense } from 'react';

import { useFirst } from '@/components/PlatformHosts/useFirst';
import { drawnCrops } from '@/platform/imagePicker/drawnCrops';

const PictureCropper = lazy(async () => ({ default: (await import('./PictureCropper')).PictureCropper }));

/** Shows the photo that the image picker wants to have cropped. */
export function CropHost() {
  const picture = useFirst(drawnCrops);
  return (
    picture && (
      <Suspense fallback={null}>
        <PictureCropper key={picture.id} picture={picture} />
      </Suspense>
    )
  );
}
