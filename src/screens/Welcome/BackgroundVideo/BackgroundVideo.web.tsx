import { useEffect, useRef } from 'react';

import video from '@assets/backgrounds/welcome/background_video.mp4';

import type { BackgroundVideoContract } from './contract';

const style = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  pointerEvents: 'none',
} as const;

/** The browser's own element: the player of the phones would weigh more than the scene. */
export const BackgroundVideo = (({ paused }) => {
  const element = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) element.current?.pause();
    // A browser that saves power may refuse; the still picture beneath shows the same scene.
    else element.current?.play().catch(() => {});
  }, [paused]);

  return <video ref={element} src={String(video)} muted loop playsInline aria-hidden style={style} />;
}) satisfies BackgroundVideoContract;
