import { useCallback, useEffect, useRef, useState, type ComponentRef } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

import { ageAt } from './ages';

/** A finger that rests this long chooses; one that moves at once scrolls. */
const holdMs = 220;
const restPoints = 10;
/** Sideways nothing scrolls, so no rest is needed. */
const sidewaysPoints = 30;

interface Point {
  x: number;
  y: number;
}

interface Touch {
  start: Point;
  /** Where the grid stood on the page when the touch began. */
  grid?: Point;
  scrolled: number;
  hold?: ReturnType<typeof setTimeout>;
  isDragging: boolean;
  to?: number;
}

const pointOf = ({ nativeEvent }: GestureResponderEvent): Point => {
  const { pageX, pageY } = nativeEvent.changedTouches[0] ?? nativeEvent;
  return { x: pageX, y: pageY };
};

interface Options {
  cell: { width: number; height: number };
  /** How far the grid is scrolled now. */
  scrolled: () => number;
  onBegin: () => void;
  onEnd: () => void;
  /** The finger has come from one age to another. */
  onRange: (from: number, to: number) => void;
}

/**
 * Chooses all cells between the one where a finger began and the one where it is. Meanwhile the grid must hold
 * still, which `isDragging` says.
 */
export function useRangeDrag({ cell, scrolled, onBegin, onEnd, onRange }: Options) {
  const grid = useRef<ComponentRef<typeof View>>(null);
  const touch = useRef<Touch>(undefined);
  const hasChosen = useRef(false);
  const [isDragging, setDragging] = useState(false);
  useEffect(() => () => clearTimeout(touch.current?.hold), []);

  const begin = (now: Touch) => {
    clearTimeout(now.hold);
    now.isDragging = true;
    setDragging(true);
    onBegin();
  };
  const end = () => {
    clearTimeout(touch.current?.hold);
    const wasDragging = touch.current?.isDragging;
    touch.current = undefined;
    if (!wasDragging) return;
    setDragging(false);
    onEnd();
  };

  const endsDrag = useCallback(() => {
    const ended = hasChosen.current;
    hasChosen.current = false;
    return ended;
  }, []);

  return {
    isDragging,
    /** Whether a press is only the end of a drag. */
    endsDrag,
    gridProps: {
      ref: grid,
      onTouchStart: (event: GestureResponderEvent) => {
        clearTimeout(touch.current?.hold);
        hasChosen.current = false;
        const now: Touch = { start: pointOf(event), scrolled: scrolled(), isDragging: false };
        now.hold = setTimeout(() => begin(now), holdMs);
        touch.current = now;
        grid.current?.measure((_x, _y, _width, _height, x, y) => {
          now.grid = { x, y };
        });
      },
      onTouchMove: (event: GestureResponderEvent) => {
        const now = touch.current;
        if (!now) return;
        const point = pointOf(event);
        if (!now.isDragging) {
          if (Math.abs(point.y - now.start.y) > restPoints) return end();
          if (Math.abs(point.x - now.start.x) <= sidewaysPoints) return undefined;
          begin(now);
        }
        const { grid: corner, start } = now;
        if (!corner) return undefined;
        const from = ageAt(start.x - corner.x, start.y - corner.y, cell);
        const way = scrolled() - now.scrolled;
        const to = ageAt(point.x - corner.x, point.y - corner.y + way, cell);
        // Nothing is chosen before the finger has left the cell: a slow press is still a press.
        if (from === undefined || to === undefined || to === (now.to ?? from)) return undefined;
        now.to = to;
        hasChosen.current = true;
        return onRange(from, to);
      },
      onTouchEnd: end,
      onTouchCancel: end,
    },
  };
}
