import type { OnBackButton } from './contract';

type Listener = Parameters<OnBackButton>[0];

const listeners = new Set<Listener>();
/** Marks the entry that the back button takes from the browser's history in place of the page's own. */
const isSpare = () => window.history.state?.isSpare === true;

/** Added at a press: browsers skip entries that came without one. */
const addSpare = () => {
  if (!isSpare()) window.history.pushState({ isSpare: true }, '');
};

/** What is open over the screens goes first, as on a phone. */
function closeModal(): boolean {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

function answer() {
  if (isSpare()) return;
  const isUsed = closeModal() || [...listeners].reverse().some((listener) => listener());
  if (isUsed) window.history.forward();
  // Nothing is left to go back to: the button does what it does on every page.
  else window.history.back();
}

/** The browser's own back button stands in for the phone's. */
export const onBackButton: OnBackButton = (listener) => {
  if (listeners.size === 0) {
    document.addEventListener('click', addSpare, true);
    window.addEventListener('popstate', answer);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    document.removeEventListener('click', addSpare, true);
    window.removeEventListener('popstate', answer);
  };
};
