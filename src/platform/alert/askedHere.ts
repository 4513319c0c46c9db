import { windowLayers } from '../hosts/windowLayers';
import type { AlertButton, AlertOptions } from './contract';

let tellVainAnswer = () => {};

/** Sets what members hear whose answer didn't count: otherwise they might believe that it was done. */
export function onVainAnswer(tell: () => void): void {
  tellVainAnswer = tell;
}

/**
 * A question stays in front while a link or the passcode lock leads away from what it is about: another member, a price.
 * Nobody agrees to that any more, so each answer then counts as the way out.
 */
export function askedHere(
  buttons: AlertButton[] | undefined,
  { holdsAnywhere }: AlertOptions = {},
): AlertButton[] | undefined {
  const wayOut = buttons?.find(({ style }) => style === 'cancel');
  if (!wayOut || holdsAnywhere) return buttons;
  const hasLeft = windowLayers.untilLeft();
  return buttons?.map((button) => ({
    ...button,
    onPress: () => {
      if (button === wayOut || !hasLeft()) return button.onPress?.();
      wayOut.onPress?.();
      tellVainAnswer();
    },
  }));
}
