import { useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { announce } from '@/platform/announce/announce';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    padding: unit * 10,
    borderRadius: unit * 2.5,
    backgroundColor: colors.quorelPurple.hex,
  },
  icon: { width: unit * 15, height: unit * 15 },
  text: {
    marginTop: unit * 5,
    color: colors.white.hex,
    fontFamily: fontWeights.bold.fontName,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    letterSpacing: 0.32,
    textAlign: 'center',
  },
});

export interface ToastProps {
  icon: ImageSourcePropType;
  /** Already translated. */
  message: string;
  /** Milliseconds of the fade-in, and again of the fade-out. */
  fadeMs?: number;
  /** Milliseconds in between. */
  shownMs?: number;
  /** It is there at once, and stays until the screen removes it. */
  stays?: boolean;
  /** Called once, after the fade-out. */
  onCompletion?: () => void;
  /** Of the box; it stands where the screen puts it. */
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
}

/** Says for a moment what became of something. It takes no touch. Mount it anew to repeat it. */
export function Toast({
  icon,
  message,
  fadeMs = 250,
  shownMs = 2000,
  stays = false,
  onCompletion,
  style,
  iconStyle,
}: ToastProps) {
  const [opacity] = useState(() => new Animated.Value(stays ? 1 : 0));
  const complete = useEffectEvent(() => onCompletion?.());
  const play = useEffectEvent(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fadeMs, useNativeDriver: Platform.OS !== 'web' });
    const fades = Animated.sequence([fade(1), Animated.delay(shownMs), fade(0)]);
    fades.start(({ finished }) => finished && complete());
    return fades;
  });
  useEffect(() => {
    if (stays) return undefined;
    const fades = play();
    return () => fades.stop();
  }, [stays]);

  useEffect(() => announce(message), [message]);

  return (
    <Animated.View pointerEvents="none" style={[styles.box, style, { opacity }]}>
      <Image source={icon} resizeMode="contain" style={[styles.icon, iconStyle]} />
      <Text {...balanced} style={styles.text}>
        {message}
      </Text>
    </Animated.View>
  );
}
