import type { FocusHolder, HoldFocus } from './contract';

interface Held extends FocusHolder {
  element: HTMLElement;
}

/** In the order in which they were opened. */
const open: Held[] = [];

function inFront(): Held | undefined {
  const present = open.filter(({ isInFront = () => true }) => isInFront());
  return present.findLast(({ isUrgent }) => isUrgent) ?? present.at(-1);
}

const stops =
  'a[href], button:not(:disabled), input:not(:disabled), textarea:not(:disabled), [tabindex]:not([tabindex="-1"])';

const isWithin = (layer: HTMLElement) =>
  layer.contains(document.activeElement) && document.activeElement !== layer;

/**
 * The first choice takes the keyboard, unless the content has chosen by itself. Never a field: it would open a
 * phone's keyboard.
 */
function focusFirstChoice(layer: HTMLElement): void {
  if (isWithin(layer)) return;
  // What opens with the page would show the keyboard's place to somebody who may have no keyboard.
  const isUsed = navigator.userActivation?.hasBeenActive ?? true;
  const first =
    isUsed && (layer.querySelector('[data-choices]') ?? layer).querySelector<HTMLElement>('[tabindex="0"]');
  (first || layer).focus({ preventScroll: true });
}

/** The Tab key goes round within the layer. */
function keepWithin(layer: HTMLElement, event: KeyboardEvent): void {
  const inside = [...layer.querySelectorAll<HTMLElement>(stops)].filter(
    (stop) => stop.getClientRects().length > 0,
  );
  const edge = inside.at(event.shiftKey ? 0 : -1);
  if (isWithin(layer) && document.activeElement !== edge) return;
  event.preventDefault();
  (inside.at(event.shiftKey ? -1 : 0) ?? layer).focus();
}

export const holdFocus: HoldFocus = (element, holder) => {
  if (!(element instanceof HTMLElement)) return () => {};
  const self = { ...holder, element };
  open.push(self);
  focusFirstChoice(element);
  // Lists draw their rows a moment later.
  const later = setTimeout(() => inFront() === self && focusFirstChoice(element), 250);
  const onTab = (event: KeyboardEvent) =>
    event.key === 'Tab' && inFront() === self && keepWithin(element, event);
  const onEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || inFront() !== self) return;
    // It closes one layer at a time.
    event.stopImmediatePropagation();
    holder.onEscape();
  };
  document.addEventListener('keydown', onTab);
  document.addEventListener('keyup', onEscape);
  return () => {
    clearTimeout(later);
    document.removeEventListener('keydown', onTab);
    document.removeEventListener('keyup', onEscape);
    open.splice(open.indexOf(self), 1);
  };
};
