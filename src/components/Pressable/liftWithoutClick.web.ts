import type { GestureResponderEvent } from 'react-native';

/**
 * Some browsers click where a finger is lifted, however long it has held. By then the menu that it opened lies there, which
 * would close at once, or take it for a choice.
 */
export function liftWithoutClick({ nativeEvent }: GestureResponderEvent): void {
  const { type, target } = nativeEvent as unknown as Event;
  if (type !== 'touchstart' || !target) return;
  const end = new AbortController();
  const { signal } = end;
  const lift = (event: Event) => {
    event.preventDefault();
    end.abort();
  };
  target.addEventListener('touchend', lift, { passive: false, signal });
  target.addEventListener('touchcancel', () => end.abort(), { signal });
}
