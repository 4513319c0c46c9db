import type { ReactNode } from 'react';

export interface CrossPlatformInputAccessoryViewProps {
  /** The id that inputs name to get this bar. */
  nativeID: string;
  children: ReactNode;
}
