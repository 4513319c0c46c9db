import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import errorIcon from '@assets/icons/setting_email/error_icon.webp';
import successIcon from '@assets/icons/setting_email/success_icon.webp';

import { Image } from '@/components/Image/Image';
import { theme } from '@/theme/theme';

import { StyledToast, StyledToastText, toastIconStyle } from './styles';

const fadeMs = 250;
const shownMs = 2000;

/** What became of the last save. Mounted anew for each. */
export function OutcomeToast({ isSuccess, message }: { isSuccess: boolean; message: string | undefined }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: fadeMs, useNativeDriver: Platform.OS !== 'web' });
    const play = Animated.sequence([fade(1), Animated.delay(shownMs), fade(0)]);
    play.start();
    return () => play.stop();
  }, [opacity]);

  return (
    <StyledToast accessibilityLiveRegion="polite" pointerEvents="none" style={{ opacity }}>
      <Image
        source={isSuccess ? successIcon : errorIcon}
        tintColor={theme.colors.white.hex}
        resizeMode="contain"
        style={toastIconStyle}
      />
      <StyledToastText>{message}</StyledToastText>
    </StyledToast>
  );
}
