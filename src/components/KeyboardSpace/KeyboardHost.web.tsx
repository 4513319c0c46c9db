import type { ReactNode } from 'react';

/** Browsers follow the keyboard themselves. */
export const KeyboardHost = ({ children }: { children: ReactNode }) => children;
