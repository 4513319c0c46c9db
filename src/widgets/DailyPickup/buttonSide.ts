import { Layout } from '@/theme/layout';

/** Of the day's round button, which floats over the home and other lists. */
export const buttonSide = Layout.screen.width * 0.23;
