/*
 * Turns pans, pinches and the mouse wheel into new values of the shared `view`. Distances are
 * divided by the frame's width before they reach `moved` and `zoomed`, which keep the picture
 * within its limits.
 */
import { useEffect, useRef, type ComponentRef } from 'react';
import { Platform, type View as NativeView } from 'react-native';
import { usePanGesture, usePinchGesture, useSimultaneousGestures } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

import { moved, zoomed, type View } from './view';

interface Room {
  width: number;
  height: number;
}

/** Moves the picture by finger or mouse and zooms it by two fingers or the wheel. */
export function usePictureGestures(view: SharedValue<View>, frame: number, room: Room) {
  const stage = useRef<ComponentRef<typeof NativeView>>(null);

  const pan = usePanGesture({
    minDistance: 1,
    // The changes count from the last event. With a frame of 360 and a `size` of 3000, 36 to the
    // right is 0.1 and lowers `x` by 300.
    onUpdate: ({ changeX, changeY }) => {
      view.set(moved(view.get(), changeX / frame, changeY / frame));
    },
  });
  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange, focalX, focalY }) => {
      const right = (focalX - room.width / 2) / frame;
      const down = (focalY - room.height / 2) / frame;
      view.set(zoomed(view.get(), scaleChange, right, down));
    },
  });

  useEffect(() => {
    const element: unknown = stage.current;
    // The platform is checked first, as `HTMLElement` doesn't exist on phones.
    if (Platform.OS !== 'web' || !(element instanceof HTMLElement)) return undefined;
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      // Opposite steps cancel out: a `deltaY` of 100 gives about 0.82, and -100 about 1.22.
      // Browsers report a trackpad pinch as a wheel with `ctrlKey` and small deltas, hence the
      // larger share.
      const factor = Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002));
      const { left, top, width, height } = element.getBoundingClientRect();
      const right = (event.clientX - left - width / 2) / frame;
      const down = (event.clientY - top - height / 2) / frame;
      view.set(zoomed(view.get(), factor, right, down));
    };
    // React's own wheel listeners can't keep the page from zooming.
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [frame, view]);

  return { stage, gesture: useSimultaneousGestures(pan, pinch) };
}
