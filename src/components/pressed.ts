import { Platform, type PressableStateCallbackType, type StyleProp, type ViewStyle } from 'react-native';

/** Answers a touch at once: whatever is pressed dims while it is held. */
export const pressedStyle =
  (style: StyleProp<ViewStyle>, disabled = false) =>
  ({ pressed }: PressableStateCallbackType): StyleProp<ViewStyle> =>
    pressed && !disabled ? [style, { opacity: 0.7 }] : style;

/** Says that a button is the chosen one of several: "pressed" in a browser's words, "selected" in a phone's. */
export const chosenState = (isChosen: boolean | undefined) => ({
  [Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected']: isChosen,
});
