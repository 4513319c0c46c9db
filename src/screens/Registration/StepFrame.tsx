import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import type { ScrollView } from 'react-native';

import { FailureNote } from './FailureNote';
import { StyledFooter, StyledFrame, StyledStep } from './styles';

interface StepFrameProps {
  testID: string;
  children: ReactNode;
  /** The way on, with what became of the last try above it: both stay in sight on small phones. */
  footer: ReactNode;
  /** Something is wrong with the last field, which is told at the very end. */
  showsEnd?: boolean;
}

export function StepFrame({ testID, children, footer, showsEnd = false }: StepFrameProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    // At once: browsers end a gentle movement with the next keystroke.
    if (showsEnd) scroller.current?.scrollToEnd({ animated: false });
  }, [showsEnd]);
  return (
    <StyledFrame testID={testID}>
      <StyledStep ref={scroller}>{children}</StyledStep>
      <StyledFooter>
        <FailureNote />
        {footer}
      </StyledFooter>
    </StyledFrame>
  );
}
