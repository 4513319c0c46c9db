import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import type { BackgroundVideoContract } from './contract';

export const BackgroundVideo = (({ source, paused, repeats = false }) => {
  const player = useVideoPlayer(source, (created) => {
    created.loop = repeats;
    created.muted = true;
    // Whoever listens to music goes on listening.
    created.audioMixingMode = 'mixWithOthers';
  });
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [paused, player]);

  return (
    <VideoView
      // The package types its player differently for the browser, which has a variant of its own.
      player={player as ComponentProps<typeof VideoView>['player']}
      style={StyleSheet.absoluteFill}
      contentFit="cover"
      nativeControls={false}
      pointerEvents="none"
    />
  );
}) satisfies BackgroundVideoContract;
