import type { PressableStateCallbackType, StyleProp, ViewStyle } from 'react-native';

/** Answers a touch at once: whatever is pressed dims while it is held. */
export const pressedStyle =
  (style: StyleProp<ViewStyle>, disabled = false) =>
  ({ pressed }: PressableStateCallbackType): StyleProp<ViewStyle> => [
    style,
    pressed && !disabled && { opacity: 0.7 },
  ];
