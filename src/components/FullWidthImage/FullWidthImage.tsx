import { useEffect, useState } from 'react';
import { Image as NativeImage, View, type ImageSourcePropType, type ViewProps } from 'react-native';
import { getAssetByID } from 'react-native/asset-registry';

import { Image } from '@/components/Image/Image';

export interface FullWidthImageProps extends Omit<ViewProps, 'children'> {
  /** Of several remote pictures, the first one is shown. */
  source: ImageSourcePropType;
}

/** The height of one of the client's own pictures over its width. */
function assetRatio(id: number): number {
  const { width, height } = getAssetByID(id) ?? {};
  return width && height ? height / width : 0;
}

/** A picture as wide as its box, with the height that its own shape asks for. */
export function FullWidthImage({ source, onLayout, ...box }: FullWidthImageProps) {
  const [width, setWidth] = useState(0);
  const [measured, setMeasured] = useState({ uri: '', ratio: 0 });
  const picture = Array.isArray(source) ? source[0] : source;
  const uri = (typeof picture === 'object' && picture.uri) || '';

  useEffect(() => {
    if (!uri) return undefined;
    let isWanted = true;
    NativeImage.getSize(
      uri,
      (pictureWidth, height) => isWanted && setMeasured({ uri, ratio: height / pictureWidth }),
      // Without its size a picture isn't shown.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  const asset = typeof picture === 'number' ? assetRatio(picture) : 0;
  const ratio = asset || (measured.uri === uri ? measured.ratio : 0);
  return (
    <View
      {...box}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
    >
      {picture !== undefined && (
        <Image source={picture} style={{ width: ratio && width, height: width * ratio }} />
      )}
    </View>
  );
}
