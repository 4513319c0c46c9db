/*
 * Turns touches on a picture into a scale and an offset that an animated view can wear. The plain
 * numbers in now are what the sums work with; the Animated values follow them, at once during a
 * move and by a spring when the picture settles. A grant marks the start as stale, the next move
 * measures it anew, and the release tells a tap from a drag.
 */
import { useLayoutEffect, useState } from 'react';
import { Animated, PanResponder, type GestureResponderEvent, type NativeTouchEvent } from 'react-native';

const most = 4;
const doubleTap = { scale: 2.5, withinMs: 300, withinPoints: 12 };
/** A picture dragged this far, or thrown this fast, is put away. */
const away = { distance: 100, velocity: 0.8 };

const distance = ([a, b]: readonly NativeTouchEvent[]) =>
  a && b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0;

/** Two fingers or a double tap zoom, one finger moves the zoomed picture or drags it away. */
export function useZoom(size: { width: number; height: number }, close: () => void) {
  const [zoom] = useState(createZoom);
  // Without a dependency list this runs after every render, so the handlers, which are created
  // once, still see the latest size and close.
  useLayoutEffect(() => zoom.follow({ size, close }));
  return zoom;
}

interface Picture {
  size: { width: number; height: number };
  close: () => void;
}

function createZoom() {
  let picture: Picture = { size: { width: 0, height: 0 }, close: () => {} };
  const scale = new Animated.Value(1);
  const position = new Animated.ValueXY();
  const now = { scale: 1, x: 0, y: 0 };
  let start = { ...now, dx: 0, dy: 0, fingers: 0, distance: 0 };
  let lastTap = 0;

  // Scaling about the centre lets half of the extra length stick out at either side: at scale 2.5
  // a width of 400 gives 1.5 * 400 / 2, so x stays between -300 and 300.
  const bounded = (value: number, length: number) => {
    const most = ((now.scale - 1) * length) / 2;
    return Math.max(-most, Math.min(most, value));
  };
  const show = () => {
    scale.setValue(now.scale);
    position.setValue({ x: now.x, y: now.y });
  };
  // The target goes into now at once, so a touch during the spring measures from where the picture
  // is heading.
  const settle = (to: { scale: number; x: number; y: number }) => {
    Object.assign(now, to);
    const spring = { useNativeDriver: false, bounciness: 0 };
    Animated.parallel([
      Animated.spring(scale, { toValue: to.scale, ...spring }),
      Animated.spring(position, { toValue: { x: to.x, y: to.y }, ...spring }),
    ]).start();
  };

  const move = ({ nativeEvent }: GestureResponderEvent, { dx, dy }: { dx: number; dy: number }) => {
    const { touches } = nativeEvent;
    if (touches.length !== start.fingers) {
      // A finger came or left: what follows is measured from here.
      start = { ...now, dx, dy, fingers: touches.length, distance: distance(touches) };
    }
    // The check on the distance keeps the division from zero. Fingers that go from 100 to 250
    // points apart take scale 1 to 2.5.
    if (touches.length > 1 && start.distance > 0) {
      now.scale = Math.max(1, Math.min(most, (start.scale * distance(touches)) / start.distance));
    }
    const x = start.x + dx - start.dx;
    const y = start.y + dy - start.dy;
    // At scale 1 the bounds would be zero, so y is left free here: that is the drag that puts the
    // picture away.
    const isWhole = now.scale === 1;
    now.x = isWhole ? 0 : bounded(x, picture.size.width);
    now.y = isWhole ? y : bounded(y, picture.size.height);
    show();
  };

  const release = (_: GestureResponderEvent, { dx, dy, vy }: { dx: number; dy: number; vy: number }) => {
    const isTap = Math.hypot(dx, dy) < doubleTap.withinPoints;
    if (isTap) {
      const isSecond = Date.now() - lastTap < doubleTap.withinMs;
      // Zero after a second tap makes a quick third one start a new pair.
      lastTap = isSecond ? 0 : Date.now();
      if (isSecond) settle({ scale: now.scale > 1 ? 1 : doubleTap.scale, x: 0, y: 0 });
    } else if (now.scale === 1) {
      if (Math.abs(now.y) > away.distance || Math.abs(vy) > away.velocity) picture.close();
      else settle({ scale: 1, x: 0, y: 0 });
    }
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      // No move has zero touches, so the first one takes its measures afresh.
      start = { ...start, fingers: 0 };
    },
    onPanResponderMove: move,
    onPanResponderRelease: release,
    onPanResponderTerminate: () => settle({ scale: 1, x: 0, y: 0 }),
  });
  const follow = (latest: Picture) => {
    picture = latest;
  };
  // The offset stands before the scale, so it isn't multiplied by it, as bounded expects.
  return { follow, panHandlers, style: { transform: [...position.getTranslateTransform(), { scale }] } };
}
