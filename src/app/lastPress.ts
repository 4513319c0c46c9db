import type { ViewProps } from 'react-native';

let pressed = { x: 0, y: 0 };

/** Where the client was touched last. */
export const lastPress = () => pressed;

/** For the view around all screens, which hears of every touch. */
export const noticingPresses: ViewProps = {
  onTouchStart: ({ nativeEvent: { pageX: x, pageY: y } }) => void (pressed = { x, y }),
};
