import { windowLayers } from '../hosts/windowLayers';
import type { AlertButton } from './contract';

/**
 * A question stays in front while a link or the passcode lock leads away from what it is about: another member, a price.
 * Nobody agrees to that any more, so each answer then counts as the way out.
 */
export function askedHere(buttons: AlertButton[] | undefined): AlertButton[] | undefined {
  const wayOut = buttons?.find(({ style }) => style === 'cancel');
  if (!wayOut) return buttons;
  const hasLeft = windowLayers.untilLeft();
  return buttons?.map((button) => ({
    ...button,
    onPress: () => (hasLeft() ? wayOut : button).onPress?.(),
  }));
}
