import { postReopenDailyPickupRequested } from '@/features/dailyPickup/actions';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';

export const openDeck = () => navigateTo(RouteName.DailyPickup, { refresh: false });

/** Takes up a deck that was put aside. */
export const openPickup = () => void dispatch(postReopenDailyPickupRequested(openDeck));
