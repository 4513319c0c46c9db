import type { ReactNode } from 'react';

import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { completionStatusSelector, requestingSelector } from '@/features/schedulePost/selectors';
import { CompletionStatus } from '@/features/schedulePost/status';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { StyledBar, StyledButtons, StyledScreen, StyledScroller } from './styles';

export const leave = () => goBackFrom(RouteName.Schedule);

export const getCompletionMessage = (status: CompletionStatus): string =>
  t(`schedule.completionToast.${CompletionStatus[status]}`);

interface FrameProps {
  children: ReactNode;
  /** At the thumb. */
  buttons: ReactNode;
}

/** What all bodies of the screen share: their buttons, and what becomes of a press. */
export function Frame({ children, buttons }: FrameProps) {
  const status = useAppSelector(completionStatusSelector);
  return (
    <StyledScreen>
      {status && <CompletionToast icon={check} message={getCompletionMessage(status)} onCompletion={leave} />}
      <StyledScroller>{children}</StyledScroller>
      <StyledBar>
        <StyledButtons>{buttons}</StyledButtons>
      </StyledBar>
      <DarkIndicator loading={useAppSelector(requestingSelector)} />
    </StyledScreen>
  );
}
