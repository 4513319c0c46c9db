import type { CrossPlatformInputAccessoryViewProps } from './contract';

/** The bar above the keyboard, which only iOS has. */
export const CrossPlatformInputAccessoryView = (_: CrossPlatformInputAccessoryViewProps) => null;
