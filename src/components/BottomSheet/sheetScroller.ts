import { createContext, type ComponentType } from 'react';
import type { ScrollViewProps } from 'react-native';

/**
 * What scrolls inside a sheet, and lets go of the finger where the sheet itself has to follow it. Elsewhere, and
 * in browsers, it is the toolkit's own scroller.
 */
export const SheetScrollerContext = createContext<ComponentType<ScrollViewProps> | undefined>(undefined);
