import { onGoneOn } from './goneOn';
import { currentRouteKey, navigationRef } from './navigationRef';

let giveUp = () => {};

/** Whoever presses for another screen no longer waits for the one before. */
export const giveUpAwaited = () => giveUp();

/**
 * Whether the member who has pressed for a screen still waits for it once its code is there. Who has gone on, be it to
 * another screen or to typing, isn't led away.
 */
export function isStillAwaited(code: Promise<unknown>): Promise<boolean> {
  const from = currentRouteKey();
  const isHere = () => currentRouteKey() === from;
  return new Promise((resolve, reject) => {
    giveUp = () => resolve(false);
    const stops = [
      navigationRef.addListener('state', () => isHere() || giveUp()),
      onGoneOn(() => resolve(false)),
    ];
    code.then(() => resolve(isHere()), reject).finally(() => stops.forEach((stop) => stop()));
  });
}
