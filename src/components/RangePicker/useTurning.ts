import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { UseTurning } from './contract';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A wheel that is let go may stand still already: then nothing tells of it any more. */
const restMs = 100;

export const useTurning: UseTurning = (_list, rowHeight, onRest) => {
  const isTurned = useRef(false);
  const letGo = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(letGo.current), []);
  const rest = ({ nativeEvent }: ScrollEvent) => {
    if (!isTurned.current) return;
    isTurned.current = false;
    onRest(nativeEvent.contentOffset.y);
  };
  return {
    snapToInterval: rowHeight,
    onScrollBeginDrag: () => {
      clearTimeout(letGo.current);
      isTurned.current = true;
    },
    onScrollEndDrag: (event: ScrollEvent) => {
      letGo.current = setTimeout(() => rest(event), restMs);
    },
    onMomentumScrollBegin: () => clearTimeout(letGo.current),
    onMomentumScrollEnd: rest,
  };
};
