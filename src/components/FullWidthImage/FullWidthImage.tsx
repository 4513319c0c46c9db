import { useEffect, useState } from 'react';
import { Image as NativeImage, View, type ImageSourcePropType, type ViewProps } from 'react-native';
import { getAssetByID } from 'react-native/asset-registry';

import { Image } from '@/components/Image/Image';

export interface FullWidthImageProps extends Omit<ViewProps, 'children'> {
  /** Of several remote pictures, the first one is shown. */
  source: ImageSourcePropType;
}

const shapeOf = ({ width, height }: { width?: number; height?: number } = {}) =>
  width && height ? width / height : undefined;

/** A picture as wide as its box, with the height that its own shape asks for. */
export function FullWidthImage({ source, ...box }: FullWidthImageProps) {
  const [measured, setMeasured] = useState<{ uri: string; shape?: number }>();
  const picture = Array.isArray(source) ? source[0] : source;
  // The client's own ones come with their size: on phones by their number, in browsers beside their address.
  const known = shapeOf(typeof picture === 'number' ? getAssetByID(picture) : picture);
  const uri = known === undefined && typeof picture === 'object' ? picture.uri : undefined;

  useEffect(() => {
    if (!uri) return undefined;
    let isWanted = true;
    NativeImage.getSize(
      uri,
      (width, height) => isWanted && setMeasured({ uri, shape: shapeOf({ width, height }) }),
      // Without its size a picture isn't shown.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  const aspectRatio = known ?? (measured?.uri === uri ? measured?.shape : undefined);
  return (
    <View {...box}>
      {picture !== undefined && aspectRatio !== undefined && (
        <Image source={picture} style={{ width: '100%', aspectRatio }} />
      )}
    </View>
  );
}
