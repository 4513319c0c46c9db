import { fetchDailyPickupShowButtonStatusRequested } from '@/features/dailyPickup/actions';
import {
  hasShowButtonFailedSelector,
  isShowButtonComingSelector,
  showButtonTypeSelector,
} from '@/features/dailyPickup/selectors';
import { useAppSelector } from '@/store/hooks';
import { useAskUntilKnown } from '@/widgets/hooks/useAskUntilKnown';

const question = {
  ask: fetchDailyPickupShowButtonStatusRequested,
  isUnderWay: isShowButtonComingSelector,
  hasFailed: hasShowButtonFailedSelector,
};

/** How the home offers the day's deck; nothing until it is known. */
export function useShowButtonType(isWanted = true): string | undefined {
  useAskUntilKnown(isWanted, question);
  return useAppSelector(showButtonTypeSelector);
}
