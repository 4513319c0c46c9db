import { useEffect, useRef } from 'react';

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
export const BackgroundVideo = (({ source, paused, repeats = false }) => {
  const element = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (paused) element.current?.pause();
    // A browser that saves power may refuse; the still picture beneath shows the same scene.
    else element.current?.play().catch(() => {});
  }, [paused]);

  return (
    <video ref={element} src={String(source)} muted loop={repeats} playsInline aria-hidden style={style} />
  );
}) satisfies BackgroundVideoContract;
