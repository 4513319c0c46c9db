/*
 * Plays the scene of a match: a background with a video, two glows, and two ringed photos moving
 * over them. The paths come from the animation handlers, which are given the side and the size of
 * the stage. Glows and photos lie in a layer that ignores touches, and the children are drawn
 * last, above it, so they stay pressable.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import background from '@assets/backgrounds/match/first_view_background.webp';
import video from '@assets/backgrounds/match/background_video.mp4';

import { BackgroundVideo } from '@/components/BackgroundVideo/BackgroundVideo';
import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { Image } from '@/components/Image/Image';
import { Portrait } from '@/components/ProfileImage/Portrait';
import type { ProfileImageProps } from '@/components/ProfileImage/ProfileImage';
import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

import {
  backgroundAnimationHandler,
  commonAnimationDurationMs,
  imageSize,
  profileImageDelayMs,
  rotateAnimationHandler,
} from './animation';

/**
 * The two faces must be different objects: identity with own picks the side and the key, so one
 * object passed for both would give two photos with the same key on the same path.
 */
type Face = Pick<ProfileImageProps, 'imageUrl' | 'gender' | 'age' | 'userId'>;

/**
 * Shows as a white rim 2 points wide on each side of the photo.
 */
const ringSize = imageSize + 4;

const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.strongBlack.hex },
  // They stand where their animation puts them.
  glow: {
    position: 'absolute',
    width: imageSize,
    height: imageSize,
    borderRadius: imageSize / 2,
    backgroundColor: theme.colors.white.hex,
    boxShadow: '0px 16px 24px white',
  },
  ring: {
    position: 'absolute',
    width: ringSize,
    height: ringSize,
    borderRadius: ringSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.white.hex,
  },
});

const AnimatedView = createStatelessAnimatableComponent(View);
/**
 * Length of one cycle of the glow, which repeats without end. Its first cycle waits for the
 * photos' delay plus the duration of their flight, so it starts as they come to rest.
 */
const breathMs = 2400;

/** Two members' photos fly in from opposite corners and come to rest side by side. */
export function MatchStage({ own, other, children }: { own: Face; other: Face; children?: ReactNode }) {
  // With reduced motion the video is paused and the photos start without their delay. Their
  // duration is passed on unchanged.
  const isStill = useReducedMotion();
  // A window that changes its size must not send the photos off again.
  const window = useWindowDimensions();
  // State takes only its first value, so later sizes are ignored and both handlers keep getting
  // the same stage. After a rotation the photos therefore stay placed for the window in which the
  // scene began.
  const [stage] = useState(window);
  return (
    <View style={styles.stage}>
      <Image source={background} style={StyleSheet.absoluteFill} />
      <BackgroundVideo source={video} paused={isStill} />
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {[true, false].map((isOwn) => (
          <AnimatedView
            key={String(isOwn)}
            useNativeDriver
            animation={backgroundAnimationHandler(isOwn, stage)}
            delay={commonAnimationDurationMs + profileImageDelayMs}
            duration={breathMs}
            easing="ease-in-out"
            iterationCount="infinite"
            style={styles.glow}
          />
        ))}
        {[own, other].map((face) => (
          <AnimatedView
            key={String(face === own)}
            useNativeDriver
            animation={rotateAnimationHandler(face === own, stage)}
            delay={isStill ? 0 : profileImageDelayMs}
            duration={commonAnimationDurationMs}
            easing="ease-in-out"
            style={styles.ring}
          >
            <Portrait {...face} side={imageSize} />
          </AnimatedView>
        ))}
      </View>
      {children}
    </View>
  );
}
