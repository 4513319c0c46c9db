const stops =
  'a[href], button:not(:disabled), input:not(:disabled), textarea:not(:disabled), [tabindex]:not([tabindex="-1"])';

const stopsIn = (element: Element) =>
  [...element.querySelectorAll<HTMLElement>(stops)].filter((stop) => stop.getClientRects().length > 0);

/** The first choice takes the keyboard, unless the content has chosen by itself. Never a field: it would open a phone's keyboard. */
export function focusFirstChoice(layer: HTMLElement): void {
  if (layer.contains(document.activeElement) && document.activeElement !== layer) return;
  const first = (layer.querySelector('[data-choices]') ?? layer).querySelector<HTMLElement>('[tabindex="0"]');
  (first ?? layer).focus({ preventScroll: true });
}

/** The Tab key goes round within the layer. */
export function keepTabWithin(layer: HTMLElement, event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  const inside = stopsIn(layer);
  const edge = inside.at(event.shiftKey ? 0 : -1);
  const isInside = layer.contains(document.activeElement) && document.activeElement !== layer;
  if (isInside && document.activeElement !== edge) return;
  event.preventDefault();
  (inside.at(event.shiftKey ? -1 : 0) ?? layer).focus();
}
