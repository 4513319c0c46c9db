/*
 * Keeps the phone's wish for less motion in one shared value, so that `isWanted` can answer at
 * once although the phone answers later. The first use of either method starts the following, and
 * until the answer comes the value is false. A change is stored before the listeners are called,
 * so they can read it.
 */
import { AccessibilityInfo } from 'react-native';

import type { ReducedMotion } from './contract';

let isWanted = false;
let isFollowed = false;
const listeners = new Set<() => void>();

function update(next: boolean) {
  isWanted = next;
  for (const listener of listeners) listener();
}

/** Asked once and then followed, however many elements want to know. */
function follow() {
  if (isFollowed) return;
  isFollowed = true;
  AccessibilityInfo.addEventListener('reduceMotionChanged', update);
  // False is what everybody assumed already, so only true is passed on.
  void AccessibilityInfo.isReduceMotionEnabled().then((now) => now && update(now));
}

export const reducedMotion: ReducedMotion = {
  isWanted: () => {
    follow();
    return isWanted;
  },
  subscribe: (listener) => {
    follow();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
