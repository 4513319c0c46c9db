import {
  fetchDailyPickupShowButtonStatusRequested,
  postInterruptDailyPickupRequested,
  postReopenDailyPickupRequested,
} from '@/features/dailyPickup/actions';
import { finishDailyPickup } from '@/features/foregroundValidation/actions';
import { closeRoute, navigateTo } from '@/routes/navigateTo';
import { ifStillHere } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';

export const openDeck = () => navigateTo(RouteName.DailyPickup, { refresh: false });

/** Takes up a deck that was put aside. */
export const openPickup = () => void dispatch(postReopenDailyPickupRequested(ifStillHere(openDeck)));

/** The deck is done with for now; whether the home offers it again, the service says. */
export function finishDeck(): void {
  dispatch(finishDailyPickup());
  dispatch(fetchDailyPickupShowButtonStatusRequested());
}

/** Closes it at once, for what can't wait, such as a call. First of all it is no longer due, or the tabs would open it again. */
export function putDeckAside(): void {
  dispatch(finishDailyPickup());
  closeRoute(RouteName.DailyPickupNavigator);
  dispatch(postInterruptDailyPickupRequested(finishDeck));
}
