/*
 * Plays a movie in the browser's own video element, started by an effect instead of an autoplay
 * attribute, so that a refusal can be answered. The element's events drive the spinner and the
 * callbacks.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { theme } from '@/theme/theme';

import type { VideoContract } from './contract';

const styles = StyleSheet.create({ box: { justifyContent: 'center' } });
const movie = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/** Browsers let a movie begin with its sound only after a press; one that refuses plays it without. */
async function play(element: HTMLVideoElement): Promise<void> {
  try {
    await element.play();
  } catch (error) {
    // Other rejections end here, such as the AbortError of a play that `pause()` cut short; a
    // movie that can't be loaded is told by `onError`.
    if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') return;
    element.muted = true;
    // A second refusal is swallowed, as the caller doesn't wait for the promise and it would go
    // unhandled.
    await element.play().catch(() => undefined);
  }
}

export const Video = (({ uri, poster, paused = false, name, fit = 'contain', onEnd, onFailure, style }) => {
  const element = useRef<HTMLVideoElement>(null);
  const [isWaiting, setWaiting] = useState(true);
  useEffect(() => {
    if (!element.current || !uri) return;
    if (paused) element.current.pause();
    else void play(element.current);
  }, [paused, uri]);
  return (
    <View style={[styles.box, style]}>
      <video
        ref={element}
        src={uri}
        poster={poster}
        playsInline
        aria-label={name}
        onPlaying={() => setWaiting(false)}
        onWaiting={() => setWaiting(true)}
        onEnded={onEnd}
        onError={() => {
          // No `playing` event follows a failure, so the spinner has to be stopped here.
          setWaiting(false);
          onFailure?.();
        }}
        style={{ ...movie, objectFit: fit }}
      />
      {isWaiting && <Spinner color={theme.colors.white.hex} />}
    </View>
  );
}) satisfies VideoContract;
