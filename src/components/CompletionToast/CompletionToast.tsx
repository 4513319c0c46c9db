import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Image, Platform, StyleSheet, type ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';

import { Text } from '@/components/Text/Text';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

const base = theme.sizes.base.pixels;
const { colors, fontSizes, fontWeights } = theme;

const StyledCompletionToastBackground = styled.View`
  position: absolute;
  top: ${95 * base}px;
  width: ${70 * base}px;
  min-height: ${65 * base}px;
  padding: ${39 * base}px ${2.5 * base}px ${5 * base}px ${2.5 * base}px;
  align-items: center;
  background-color: ${colors.quorelPurple.hex};
  border-radius: 5px;
`;

const StyledCenterCompletionToastBackground = styled(StyledCompletionToastBackground)`
  top: ${Layout.screen.height / 2 - 40 * base}px;
`;

const StyledImage = styled(Image)`
  position: absolute;
  top: ${18 * base}px;
  align-self: center;
  width: 40px;
  height: 30px;
`;

const StyledText = styled(Text)`
  color: ${colors.white.hex};
  font-family: ${fontWeights.bold.fontName};
  font-size: ${fontSizes.small.pixels}px;
  font-weight: ${fontWeights.bold.numerical};
  letter-spacing: 0.32px;
  text-align: center;
`;

const styles = StyleSheet.create({
  // Takes no room in the screen's layout and lies over what comes after it.
  outer: { height: 0, alignItems: 'center', zIndex: 1, elevation: 100 },
});

export interface CompletionToastProps {
  icon: ImageSourcePropType;
  /** Already translated. */
  message: string;
  /** Without it the box stays until the screen removes it. */
  withAnimation?: boolean;
  /** Milliseconds of the fade-in, and again of the fade-out. */
  duration?: number;
  onCompletion?: () => void;
  /** In the middle of the screen, when the toast is placed at its top. */
  verticalCentering?: boolean;
}

/** Says once that something has been done: a box that fades in and out again. Mount it anew to repeat it. */
export function CompletionToast({
  icon,
  message,
  withAnimation = true,
  duration = 1000,
  onCompletion,
  verticalCentering = false,
}: CompletionToastProps) {
  const [opacity] = useState(() => new Animated.Value(withAnimation ? 0 : 1));
  const complete = useEffectEvent(() => onCompletion?.());
  const play = useEffectEvent(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    const fades = Animated.sequence([fade(1), fade(0)]);
    fades.start(({ finished }) => {
      if (finished) complete();
    });
    return fades;
  });

  useEffect(() => {
    if (!withAnimation) return undefined;
    const fades = play();
    return () => fades.stop();
  }, [withAnimation]);

  const Background = verticalCentering
    ? StyledCenterCompletionToastBackground
    : StyledCompletionToastBackground;
  return (
    <Animated.View style={[styles.outer, { opacity }]} pointerEvents="none">
      <Background accessibilityLiveRegion="polite">
        <StyledImage source={icon} resizeMode="contain" />
        <StyledText>{message}</StyledText>
      </Background>
    </Animated.View>
  );
}
