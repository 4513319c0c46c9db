import type { ReactNode } from 'react';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { NextButton } from '@/components/NextButton/NextButton';
import { requestingSelector } from '@/features/myProfile/selectors';
import { isMovingOnSelector } from '@/features/profileRegistration/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { StepTitle } from './StepTitle';
import { StyledFooter, StyledScroller, StyledStep } from './styles';

interface StepFrameProps {
  title: string;
  children: ReactNode;
  isComplete: boolean;
  onSave: () => void;
  buttonText?: string;
}

/** A step that is saved into the profile: its title, its fields, and the button that leads on. */
export function StepFrame({ title, children, isComplete, onSave, buttonText }: StepFrameProps) {
  const isSaving = useAppSelector(requestingSelector);
  // Until the next step is there, a second press would save this one again and lead past that one.
  const isMovingOn = useAppSelector(isMovingOnSelector);
  return (
    <StyledStep>
      <StepTitle>{title}</StepTitle>
      <StyledScroller>{children}</StyledScroller>
      <StyledFooter>
        <NextButton title="next" disabled={!isComplete} onPress={onSave}>
          {buttonText ?? t('profileRegistration.SaveAndNext')}
        </NextButton>
      </StyledFooter>
      <DarkIndicator loading={isSaving || isMovingOn} />
    </StyledStep>
  );
}
