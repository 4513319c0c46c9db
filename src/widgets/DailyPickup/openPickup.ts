import {
  fetchDailyPickupInfoRequested,
  fetchDailyPickupUsersRequested,
  fetchDailyPickupShowButtonStatusRequested,
  postInterruptDailyPickupRequested,
  postReopenDailyPickupRequested,
} from '@/features/dailyPickup/actions';
import { finishDailyPickup } from '@/features/foregroundValidation/actions';
import { closeRoute, isOpen, navigateTo } from '@/routes/navigateTo';
import { currentRouteKey, ifStillHere } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';

export const openDeck = () => navigateTo(RouteName.DailyPickup, { refresh: false });

/** Asks for the cards that are left, and what the next ones cost. */
export function deal(): void {
  dispatch(fetchDailyPickupUsersRequested());
  dispatch(fetchDailyPickupInfoRequested());
}

/**
 * To be called at an answer in a card's profile: once it has arrived, the deck goes on without that card. Whoever has left
 * the profile by then isn't led back, and finds the card gone where the deck is still open.
 */
export function dealAfterAnswer(): () => void {
  const answeredOn = currentRouteKey();
  return () => {
    if (currentRouteKey() === answeredOn) navigateTo(RouteName.DailyPickup, { refresh: true });
    else if (isOpen(RouteName.DailyPickupNavigator)) deal();
  };
}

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
