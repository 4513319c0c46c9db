/** Which way the Talk tab's lists were scrolled last, whichever it was: the search field makes room on the way down. */
import { useState, useSyncExternalStore } from 'react';
import { LayoutAnimation, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

export const ScrollState = { ScrollingUp: 'ScrollingUp', ScrollingDown: 'ScrollingDown' } as const;
export type ScrollState = (typeof ScrollState)[keyof typeof ScrollState];

/** So far a finger goes when it means it. */
const step = 24;

let scrollMomentState: ScrollState = ScrollState.ScrollingUp;
const listeners = new Set<() => void>();

function report(state: ScrollState): void {
  if (state === scrollMomentState) return;
  scrollMomentState = state;
  LayoutAnimation.configureNext(LayoutAnimation.create(50, 'linear', 'scaleXY'));
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    // Whoever comes back finds the field in its place.
    if (listeners.size === 0) scrollMomentState = ScrollState.ScrollingUp;
  };
};

export const useMessageListScrollState = (): ScrollState =>
  useSyncExternalStore(subscribe, () => scrollMomentState);

/** For a list: tells all who use `useMessageListScrollState` how it is scrolled. */
export function useScrollReport() {
  const [scrollViewProps] = useState(() => {
    let from = 0;
    return {
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        // Beyond its ends, a list springs back by itself.
        const end = Math.max(0, contentSize.height - layoutMeasurement.height);
        const now = Math.min(Math.max(0, contentOffset.y), end);
        if (now > 0 && Math.abs(now - from) < step) return;
        // A list that hardly scrolls would have no room left to scroll back.
        if (now < from || end > layoutMeasurement.height / 2) {
          report(now > from ? ScrollState.ScrollingDown : ScrollState.ScrollingUp);
        }
        from = now;
      },
    };
  });
  return scrollViewProps;
}
