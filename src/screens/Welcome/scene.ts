import { Layout } from '@/theme/layout';

const { width, height } = Layout.screen;

/**
 * The scene is twice as high as wide. It stands on the window's lower edge, so that short windows lose some sky and
 * keep the couple above the buttons.
 */
export const sceneHeight = Math.max(height, width * 2);

/** From the window's upper edge to the couple's heads. */
export const skyHeight = height - sceneHeight * 0.525;
