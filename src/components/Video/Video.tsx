/*
 * Plays a movie through an expo-video player, with a poster over it until the first frame is drawn
 * and a spinner while the player reports loading. The player is made from `uri`; one effect keeps
 * it in step with `paused`, another turns its events into `onEnd` and `onFailure`.
 */
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Spinner } from '@/components/Spinner/Spinner';
import { theme } from '@/theme/theme';

import type { VideoContract } from './contract';

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  movie: StyleSheet.absoluteFill,
});

export const Video = (({ uri, poster, paused = false, name, fit = 'contain', onEnd, onFailure, style }) => {
  const player = useVideoPlayer(uri ?? null, (created) => {
    created.audioMixingMode = 'mixWithOthers';
  });
  const [isWaiting, setWaiting] = useState(true);
  const [hasBegun, setBegun] = useState(false);
  // Depends on the player too, since a new `uri` brings a new one that has not been told to play.
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [paused, player]);

  // Effect events call the newest callbacks, so a parent that passes new functions on each render
  // doesn't cause the listeners to be registered again.
  const end = useEffectEvent(() => onEnd?.());
  const fail = useEffectEvent(() => onFailure?.());
  useEffect(() => {
    const ending = player.addListener('playToEnd', () => end());
    const changes = player.addListener('statusChange', ({ status }) => {
      // Any status but loading takes the spinner away, an error included.
      setWaiting(status === 'loading');
      if (status === 'error') fail();
    });
    return () => {
      ending.remove();
      changes.remove();
    };
  }, [player]);

  return (
    <View style={[styles.box, style]}>
      <VideoView
        // The package types its player differently for the browser, which has a variant of its own.
        player={player as ComponentProps<typeof VideoView>['player']}
        accessible
        accessibilityLabel={name}
        style={styles.movie}
        contentFit={fit}
        nativeControls={false}
        onFirstFrameRender={() => setBegun(true)}
      />
      {poster && !hasBegun && <Image source={{ uri: poster }} resizeMode={fit} style={styles.movie} />}
      {isWaiting && <Spinner color={theme.colors.white.hex} />}
    </View>
  );
}) satisfies VideoContract;
