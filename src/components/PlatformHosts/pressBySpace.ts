const ticked = '[role="checkbox"], [role="radio"]';

/**
 * The toolkit lets the space bar press buttons only; whoever uses a keyboard expects it to tick boxes as
 * well. Returns how to stop.
 */
export function pressBySpace(): () => void {
  const press = (event: KeyboardEvent) => {
    const { key, repeat, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(ticked)) return;
    // Otherwise the page scrolls.
    event.preventDefault();
    if (!repeat) target.click();
  };
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
}
