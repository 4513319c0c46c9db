import {
  hasValidationFailedSelector,
  unlimitedFreeLikeStatusSelector,
} from '@/features/foregroundValidation/selectors';
import { unlimitedFreeLikeRequest } from '@/features/unlimitedFreeLike/actions';
import {
  hasFreeLikeTimeFailedSelector,
  isFreeLikeTimeComingSelector,
} from '@/features/unlimitedFreeLike/selectors';
import { useAppSelector } from '@/store/hooks';
import { useAskUntilKnown } from '@/widgets/hooks/useAskUntilKnown';

const question = {
  ask: unlimitedFreeLikeRequest,
  isUnderWay: isFreeLikeTimeComingSelector,
  hasFailed: hasFreeLikeTimeFailedSelector,
};

/** Finds out for how long likes cost nothing, where the service says that they do, or couldn't be asked. */
export function useFreeLikeTime(): void {
  const isOn = useAppSelector(unlimitedFreeLikeStatusSelector);
  const mayBeOn = useAppSelector(hasValidationFailedSelector);
  useAskUntilKnown(isOn ? 'on' : mayBeOn && 'unknown', question);
}
