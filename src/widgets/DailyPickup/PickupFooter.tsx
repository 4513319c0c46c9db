import { postSkipDailyPickupRequested } from '@/features/dailyPickup/actions';
import { freeLikeRequested } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';
import { useAppDispatch } from '@/store/hooks';

import { dealAfterAnswer } from './openPickup';
import { PickupButtons } from './PickupButtons';

export function PickupFooter({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  return (
    <PickupButtons
      onSkip={() => dispatch(postSkipDailyPickupRequested(userId, dealAfterAnswer()))}
      onLike={() => dispatch(freeLikeRequested([userId], RelationType.DailyPickup, dealAfterAnswer()))}
    />
  );
}
