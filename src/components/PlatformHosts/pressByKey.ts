import { isField } from '@/components/Overlay/isField';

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

/** Words go on sooner than anybody reads what has come and answers it. */
const wordsMs = 600;
let wroteAt = 0;

/**
 * Browsers repeat a key that is held, and whatever has come under it meanwhile would be chosen unread. So would an alert
 * that comes over a field, by the next space of whoever is writing there.
 */
function pressOnce(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const buttons = pressed[key];
  const isWriting = Date.now() - wroteAt < wordsMs && !isField(target);
  if (!buttons) wroteAt = key.length === 1 ? Date.now() : 0;
  else if ((repeat || isWriting) && target instanceof HTMLElement && target.matches(buttons)) {
    event.preventDefault();
    event.stopPropagation();
  }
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
