import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { UseTurning } from './contract';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A wheel that is let go may stand still already: then nothing tells of it any more. */
const restMs = 100;

export const useTurning: UseTurning = (_list, places, onRest) => {
  const isTurned = useRef(false);
  const letGo = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(letGo.current), []);
  const rest = ({ nativeEvent }: ScrollEvent) => {
    if (!isTurned.current) return;
    isTurned.current = false;
    onRest(nativeEvent.contentOffset.y);
  };
  return {
    // Android rounds an interval to whole pixels, and would rest beside the later ones of many values.
    snapToOffsets: places,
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
