import type { GestureResponderEvent } from 'react-native';

/** On phones a finger that has held presses nothing as it is lifted. */
export const liftWithoutClick = (_: GestureResponderEvent): void => {};
