import { Suspense, type ReactElement } from 'react';

/** Covers the moment in which a screen's code is loaded for the first time. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={null}>{children}</Suspense>
);
