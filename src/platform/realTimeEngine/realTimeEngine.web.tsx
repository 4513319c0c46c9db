/*
 * Shows the browser engine's pictures in React. `LocalVideo` and `RemoteVideo` subscribe to the
 * engine through `watch` and read the current picture on each change. Both hand it to `Picture`,
 * which draws a text as an image and a stream as a muted video.
 */
import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { BrowserEngine } from './browser/engine';
import type {
  CreateEngine,
  LocalVideoComponent,
  RealTimeEngine,
  RemoteVideoComponent,
  RemoteVideoProps,
} from './contract';

export const createEngine: CreateEngine = () => new BrowserEngine();

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
const filling = { width: '100%', height: '100%', objectFit: 'cover', display: 'block' } as const;

interface PictureProps extends Pick<RemoteVideoProps, 'onFirstFrame' | 'style'> {
  /**
   * A text is the address of an image, a stream is played, and undefined leaves an empty video
   * element.
   */
  picture: MediaStream | string | undefined;
  isMirrored?: boolean;
}

/** The engine itself lets its sound be heard, so the picture has none. */
function Picture({ picture, isMirrored = false, onFirstFrame, style }: PictureProps) {
  const video = useRef<HTMLVideoElement>(null);
  const stream = typeof picture === 'string' ? undefined : picture;
  // React has no attribute for `srcObject`, so it is set on the element itself, before the browser
  // paints. A change from an image to a stream also changes `stream`, so the new video element
  // gets it.
  useLayoutEffect(() => {
    if (video.current) video.current.srcObject = stream ?? null;
  }, [stream]);
  return (
    <View style={[styles.frame, style]}>
      {typeof picture === 'string' ? (
        <img src={picture} alt="" onLoad={onFirstFrame} style={filling} />
      ) : (
        <video
          ref={video}
          autoPlay
          playsInline
          muted
          onLoadedData={onFirstFrame}
          style={isMirrored ? { ...filling, transform: 'scaleX(-1)' } : filling}
        />
      )}
    </View>
  );
}

/** Every engine here is one of these. */
const inBrowser = (engine: RealTimeEngine) => engine as BrowserEngine;

export const LocalVideo: LocalVideoComponent = ({ engine, style }) => {
  // `watch` is handed on without its engine, so it must work without `this`. It should also stay
  // the same function between renders, or React would subscribe anew each time.
  const { watch } = inBrowser(engine);
  const picture = useSyncExternalStore(watch, () => inBrowser(engine).ownPicture);
  return <Picture picture={picture} isMirrored={inBrowser(engine).isMirrored} style={style} />;
};

export const RemoteVideo: RemoteVideoComponent = ({ engine, userId, onFirstFrame, style }) => {
  const { watch } = inBrowser(engine);
  const picture = useSyncExternalStore(watch, () => inBrowser(engine).pictureOf(userId));
  return <Picture picture={picture} onFirstFrame={onFirstFrame} style={style} />;
};
