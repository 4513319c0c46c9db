import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import stillHeart from '@assets/icons/profile-detail/heart_pink.webp';
import heart from '@assets/images/likes/like_animation.gif';
import letter from '@assets/images/likes/superlike_animation.gif';

import { Image } from '@/components/Image/Image';
import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

/** How long a like, and a super like, can be seen before the next member comes; in milliseconds. */
export const LikeDuration = 890;
export const SuperLikeDuration = 1400;

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.strongBlack.hex },
  picture: { width: '50%', height: '50%' },
});

function Veil({ duration, isSuper }: { duration: number; isSuper: boolean }) {
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    const fades = Animated.sequence([fade(0.75), fade(0)]);
    fades.start(({ finished }) => finished && setOver(true));
    return () => fades.stop();
  }, [opacity, duration]);
  if (isOver) return null;
  return (
    <Animated.View pointerEvents="none" style={styles.fill}>
      <Animated.View style={[styles.veil, { opacity }]} />
      <Image
        source={isStill ? stillHeart : isSuper ? letter : heart}
        resizeMode="contain"
        style={styles.picture}
      />
    </Animated.View>
  );
}

/** Over the photo of whom the viewer has just liked. */
export function LikeOverlay({ liked, sentLookAtMe }: { liked: boolean; sentLookAtMe: boolean }) {
  if (!liked && !sentLookAtMe) return null;
  return liked ? (
    <Veil key="like" duration={LikeDuration} isSuper={false} />
  ) : (
    <Veil key="super like" duration={SuperLikeDuration} isSuper />
  );
}
