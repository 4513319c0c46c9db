import { use } from 'react';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * Stands below what is typed or pressed at a screen's end, and keeps it above the system's own bar. The keyboard
 * covers that bar, and the space closes as it comes.
 */
export function FootSpace() {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const { progress } = useReanimatedKeyboardAnimation();
  const space = useAnimatedStyle(() => ({ height: bottom * (1 - progress.get()) }));
  return <Animated.View testID="FootSpace" style={space} />;
}
