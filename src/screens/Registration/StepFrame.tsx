import type { ReactNode } from 'react';

import { FailureNote } from './FailureNote';
import { StyledFooter, StyledFrame, StyledStep } from './styles';

interface StepFrameProps {
  testID: string;
  children: ReactNode;
  /** The way on, with what became of the last try above it: both stay in sight on small phones. */
  footer: ReactNode;
}

export const StepFrame = ({ testID, children, footer }: StepFrameProps) => (
  <StyledFrame testID={testID}>
    <StyledStep>{children}</StyledStep>
    <StyledFooter>
      <FailureNote />
      {footer}
    </StyledFooter>
  </StyledFrame>
);
