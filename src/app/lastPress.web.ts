import type { ViewProps } from 'react-native';

let pressed = { x: 0, y: 0 };
document.addEventListener('pointerdown', ({ clientX: x, clientY: y }) => (pressed = { x, y }), true);

/** Where the client was touched last, or pressed by a mouse. */
export const lastPress = () => pressed;

export const noticingPresses: ViewProps = {};
