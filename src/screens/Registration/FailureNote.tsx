import { failureMessageSelector } from '@/features/register/selectors';
import { useAppSelector } from '@/store/hooks';

import { StyledFailure } from './styles';

/** What became of the last press of the button below it, until the next one. */
export function FailureNote() {
  const message = useAppSelector(failureMessageSelector);
  return message ? <StyledFailure>{message}</StyledFailure> : null;
}
