import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';

export interface ModalImageProps {
  visible: boolean;
  /** What the picture says. */
  name: string;
  image: ImageSourcePropType;
  /** In points. */
  width: number;
  height: number;
}

/** One picture over a dimmed screen. A member closes it; it comes again when `visible` turns true anew. */
export function ModalImage({ visible, name, image, width, height }: ModalImageProps) {
  const [shown, setShown] = useState({ wished: visible, isShown: visible });
  if (shown.wished !== visible) setShown({ wished: visible, isShown: visible });
  return (
    <FadeModal
      name={name}
      isVisible={shown.isShown}
      onDismiss={() => setShown({ wished: visible, isShown: false })}
    >
      <Image
        accessible
        accessibilityLabel={name}
        source={image}
        resizeMode="contain"
        style={{ width, height }}
      />
    </FadeModal>
  );
}
