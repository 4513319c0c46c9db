import { useState, type CSSProperties, type SyntheticEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { onLineBack } from '@/platform/reachability/onLineBack';

import { addressOf } from './addressOf';
import type { ImageContract, ImageProps } from './contract';
import { fits } from './fits';

export type { ImageProps } from './contract';

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });

/** Milliseconds after which a picture is late. One that comes sooner needs no fade, which costs a frame. */
const late = 200;
const askedAt = new WeakMap<HTMLImageElement, number>();

function loaded({ currentTarget: image }: SyntheticEvent<HTMLImageElement>, onLoad: ImageProps['onLoad']) {
  // Directly on the element: a grid full of photos would otherwise be drawn once more for each.
  if (performance.now() - (askedAt.get(image) ?? 0) < late) image.style.transition = 'none';
  image.style.opacity = '1';
  onLoad?.({
    cacheType: 'none',
    source: {
      url: image.currentSrc,
      width: image.naturalWidth,
      height: image.naturalHeight,
      mediaType: null,
    },
  });
}

/** What ends a failed picture's waiting for the line. */
const waiting = new WeakMap<HTMLImageElement, () => void>();

const startLoading = (image: HTMLImageElement | null) => {
  if (image) askedAt.set(image, performance.now());
  return () => {
    if (image) waiting.get(image)?.();
    // A photo that was scrolled past must not keep those in sight waiting.
    if (image && !image.complete) image.removeAttribute('src');
  };
};

/** The browser caches by itself; what it needs is few elements and few redraws. */
export const Image = (({
  source,
  style,
  resizeMode,
  tintColor,
  recyclingKey,
  transition = 0,
  blurRadius,
  onLoad,
  onError,
  accessibilityLabel,
  alt = accessibilityLabel ?? '',
  ...props
}) => {
  // Browsers never ask again by themselves for what a cut line has kept back, but they do for a new element.
  const [tries, setTries] = useState(1);
  const { tintColor: tint, resizeMode: fit } = StyleSheet.flatten(style) ?? {};
  const uri = addressOf(source);
  const objectFit = fits[resizeMode ?? fit ?? 'cover'];
  const color = tintColor ?? (typeof tint === 'string' ? tint : undefined);
  const picture: CSSProperties = { display: 'block', width: '100%', height: '100%', objectFit };
  if (transition) Object.assign(picture, { opacity: 0, transition: `opacity ${transition}ms` });
  if (blurRadius) picture.filter = `blur(${blurRadius}px)`;
  // The picture is the stencil through which its one colour shows.
  if (color) {
    const size = objectFit === 'fill' ? '100% 100%' : objectFit === 'none' ? 'auto' : objectFit;
    Object.assign(picture, {
      objectPosition: '-9999px 0',
      backgroundColor: color,
      mask: `url("${uri}") center / ${size} no-repeat`,
    });
  }
  return (
    // The style goes on as it came: registered styles are far cheaper than fresh records.
    <View {...props} style={[styles.box, style as StyleProp<ViewStyle>]}>
      {uri && (
        <img
          key={`${recyclingKey ?? ''} ${uri} ${tries}`}
          ref={startLoading}
          src={uri}
          alt={alt}
          decoding="async"
          draggable={false}
          style={picture}
          onLoad={(event) => loaded(event, onLoad)}
          onError={({ currentTarget }) => {
            // Browsers draw a sign of their own in its place, which helps only beside a name.
            if (!alt) currentTarget.style.opacity = '0';
            waiting.set(
              currentTarget,
              onLineBack(() => setTries(tries + 1)),
            );
            onError?.({ error: `The picture ${uri} can't be loaded` });
          }}
        />
      )}
    </View>
  );
}) satisfies ImageContract;
