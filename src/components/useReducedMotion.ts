import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isFollowed = false;
let isReduced = false;
const listeners = new Set<() => void>();

function update(next: boolean) {
  isReduced = next;
  for (const listener of listeners) listener();
}

/** Asked once and then followed, however many elements want to know. */
function follow() {
  if (isFollowed) return;
  isFollowed = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', update);
  void AccessibilityInfo.isReduceMotionEnabled().then(update);
}

function subscribe(listener: () => void) {
  follow();
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For code outside of elements. */
export function isMotionReduced() {
  follow();
  return isReduced;
}

/**
 * Whether the member asked the phone for less motion. What slides, swings, breathes or turns by itself then stands
 * still at its end; a short fade may stay.
 */
export const useReducedMotion = () => useSyncExternalStore(subscribe, isMotionReduced);
