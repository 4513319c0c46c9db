import { useEffect } from 'react';

import { announce } from '@/platform/announce/announce';

import { StyledTitle } from './styles';

/** What a step is about. The last step's button, where a screen reader was, is gone by then, so it is said. */
export function StepTitle({ children }: { children: string }) {
  useEffect(() => announce(children), [children]);
  return <StyledTitle>{children}</StyledTitle>;
}
