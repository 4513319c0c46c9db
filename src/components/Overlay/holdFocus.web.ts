import type { FocusHolder, HoldFocus } from './contract';
import { isField } from './isField';

interface Held extends FocusHolder {
  element: HTMLElement;
}

/** In the order in which they were opened. */
const open: Held[] = [];

function inFront(isCounted = (_: Held) => true): Held | undefined {
  const present = open.filter((layer) => (layer.isInFront?.() ?? true) && isCounted(layer));
  return present.findLast(({ isUrgent }) => isUrgent) ?? present.at(-1);
}

/** The one whose keys count: one that is leaving has its answer. */
const inUse = () => inFront(({ isLeaving }) => !isLeaving?.());

const stops =
  'a[href], button:not(:disabled), input:not(:disabled), textarea:not(:disabled), [tabindex]:not([tabindex="-1"])';

const isWithin = (layer: HTMLElement) =>
  layer.contains(document.activeElement) && document.activeElement !== layer;

const focus = (element: unknown) => element instanceof HTMLElement && element.focus({ preventScroll: true });

/** The first choice takes the keyboard. Never a field: it would open a phone's keyboard. */
function focusFirstChoice(layer: HTMLElement): void {
  // What opens with the page would show the keyboard's place to somebody who may have no keyboard.
  const isUsed = navigator.userActivation?.hasBeenActive ?? true;
  const first =
    isUsed && (layer.querySelector('[data-choices]') ?? layer).querySelector<HTMLElement>('[tabindex="0"]');
  focus(first || layer);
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

/** While Japanese is being written, Tab and Escape speak to what writes it. */
let isWriting = false;

function onKeyDown(event: KeyboardEvent): void {
  isWriting = event.isComposing;
  if (event.key !== 'Tab' || isWriting) return;
  // Whoever is quick goes on from where they were.
  const left = open.find(({ element, isLeaving }) => isLeaving?.() && isWithin(element));
  if (left) focus(left.opener);
  const layer = inUse();
  if (layer) keepWithin(layer.element, event);
}

/** One layer at a time: one that is leaving takes the second press of a double one. */
function onKeyUp({ key }: KeyboardEvent): void {
  if (key === 'Escape' && !isWriting) inFront()?.onEscape();
  isWriting = false;
}

export const holdFocus: HoldFocus = (element, holder) => {
  if (!(element instanceof HTMLElement)) return () => {};
  // What an answer opens gives the focus back to where the question came from.
  const asked = open.find((layer) => layer.isLeaving?.() && layer.element.contains(holder.opener as Node));
  const self = { ...holder, element, opener: (asked ?? holder).opener };
  open.push(self);

  let hasWaited = false;
  /** Unless the content has chosen by itself. */
  const take = () => {
    if (inUse() !== self || isWithin(element)) return;
    if (holder.isUnasked && isField(document.activeElement)) hasWaited = true;
    // Whoever has just typed may press Enter or the space bar once more, and chooses nothing by it.
    else if (hasWaited) focus(element);
    else focusFirstChoice(element);
  };
  take();
  // Lists draw their rows a moment later.
  const later = setTimeout(take, 250);
  const onLeavingField = () => hasWaited && setTimeout(take);

  document.addEventListener('focusout', onLeavingField);
  // Fields keep their keys to themselves. All layers share these two.
  document.addEventListener('keydown', onKeyDown, true);
  document.addEventListener('keyup', onKeyUp);
  return () => {
    clearTimeout(later);
    document.removeEventListener('focusout', onLeavingField);
    open.splice(open.indexOf(self), 1);
    if (open.length === 0) {
      document.removeEventListener('keydown', onKeyDown, true);
      document.removeEventListener('keyup', onKeyUp);
    }
    // Whoever has pressed a field by now types there; and one that got the focus back would open a phone's keyboard.
    if (document.activeElement === document.body && !isField(self.opener)) focus(self.opener);
    // What lay below may have come meanwhile, over the opener.
    const below = inUse();
    if (below && !isWithin(below.element) && !isField(document.activeElement)) focus(below.element);
  };
};
