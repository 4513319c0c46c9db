import { useIsFocused } from '@react-navigation/native';
import { Suspense, type ReactElement } from 'react';

interface Layout {
  children: ReactElement;
}

/** Covers the moment in which a screen's code is loaded for the first time. */
export const screenLayout = ({ children }: Layout) => <Suspense fallback={null}>{children}</Suspense>;

const Focused = ({ children }: Layout) => (useIsFocused() ? children : null);

/** For tabs that start afresh on each visit. */
export const unmountedWhenLeft = ({ children }: Layout) => (
  <Suspense fallback={null}>
    <Focused>{children}</Focused>
  </Suspense>
);
