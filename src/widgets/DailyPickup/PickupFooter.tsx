import { postSkipDailyPickupRequested } from '@/features/dailyPickup/actions';
import { freeLikeRequested } from '@/features/freeLike/actions';
import { RelationType } from '@/features/freeLike/records';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';

import { PickupButtons } from './PickupButtons';

/** After an answer in the profile, the deck goes on without that card. */
const dealAgain = () => navigateTo(RouteName.DailyPickup, { refresh: true });

export function PickupFooter({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  return (
    <PickupButtons
      onSkip={() => dispatch(postSkipDailyPickupRequested(userId, dealAgain))}
      onLike={() => dispatch(freeLikeRequested([userId], RelationType.DailyPickup, dealAgain))}
    />
  );
}
