import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { theme } from '@/theme/theme';

import { skyHeight } from './scene';

const { nearlyBlack } = theme.colors;
const styles = StyleSheet.create({
  sky: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: skyHeight * 1.05,
    backgroundImage: `linear-gradient(${nearlyBlack.hex}, ${nearlyBlack.hex} 70%, ${nearlyBlack.rgba(0)})`,
    pointerEvents: 'none',
  },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundImage: `linear-gradient(${nearlyBlack.rgba(0)}, ${nearlyBlack.rgba(0.75)} 25%)`,
    pointerEvents: 'none',
  },
});

interface Props {
  isDeep: boolean;
  /** How much of the lower edge the buttons cover. */
  covered: number;
}

/**
 * Keeps white texts legible over the sky's lights and, in short windows, the buttons over the couple. Their faces
 * stay as they are. The first slide has few words, and leaves more of the sky to itself.
 */
export function Shade({ isDeep, covered }: Props) {
  const target = isDeep ? 0.5 : 0.15;
  const [opacity] = useState(() => new Animated.Value(target));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: target,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity, target]);
  return (
    <>
      <Animated.View style={[styles.sky, { opacity }]} />
      <View style={[styles.foot, { height: covered * 1.2 }]} />
    </>
  );
}
