const ticked = '[role="checkbox"], [role="radio"]';
/** What each key presses. Texts and scrollers take as many as come. */
const pressed: Record<string, string> = { Enter: 'a, button, input, [role]', ' ': 'a, button, [role]' };

/** The toolkit lets the space bar press buttons only; whoever uses a keyboard expects it to tick boxes as well. */
function tick(event: KeyboardEvent) {
  const { key, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(ticked)) return;
  // Otherwise the page scrolls.
  event.preventDefault();
  target.click();
}

/** A key that is held presses once. Browsers go on, and whatever has come under it meanwhile would be chosen unread. */
function pressOnce(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const buttons = pressed[key];
  if (!repeat || !buttons || !(target instanceof HTMLElement) || !target.matches(buttons)) return;
  event.preventDefault();
  event.stopPropagation();
}

/** Makes the keyboard press as members expect it to. Returns how to stop. */
export function pressByKey(): () => void {
  document.addEventListener('keydown', pressOnce, true);
  document.addEventListener('keydown', tick);
  return () => {
    document.removeEventListener('keydown', pressOnce, true);
    document.removeEventListener('keydown', tick);
  };
}
