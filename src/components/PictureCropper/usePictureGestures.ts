import {
  useEffect,
  useMemo,
  useRef,
  useState,
  type ComponentRef,
  type Dispatch,
  type SetStateAction,
} from 'react';
import { PanResponder, Platform, type GestureResponderEvent, type View as NativeView } from 'react-native';

import { moved, zoomed, type View } from './view';

interface Hold {
  fingers: number;
  x: number;
  y: number;
  /** Between two fingers; 0 for one. */
  spread: number;
}

function holdOf({ nativeEvent }: GestureResponderEvent): Hold {
  const [first, second] = nativeEvent.touches;
  if (!first) return { fingers: 0, x: nativeEvent.pageX, y: nativeEvent.pageY, spread: 0 };
  if (!second) return { fingers: 1, x: first.pageX, y: first.pageY, spread: 0 };
  return {
    fingers: 2,
    x: (first.pageX + second.pageX) / 2,
    y: (first.pageY + second.pageY) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY),
  };
}

/** Moves the picture by finger or mouse and zooms it by two fingers or the wheel. */
export function usePictureGestures(frame: number, setView: Dispatch<SetStateAction<View>>) {
  const stage = useRef<ComponentRef<typeof NativeView>>(null);
  const [middle, setMiddle] = useState({ x: 0, y: 0 });

  const responder = useMemo(() => {
    let last: Hold | undefined;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        last = holdOf(event);
      },
      onPanResponderMove: (event) => {
        const now = holdOf(event);
        const before = last;
        last = now;
        // A finger more or less isn't a movement.
        if (!before || before.fingers !== now.fingers) return;
        const factor = before.spread > 0 && now.spread > 0 ? now.spread / before.spread : 1;
        setView((view) =>
          zoomed(
            moved(view, (now.x - before.x) / frame, (now.y - before.y) / frame),
            factor,
            (now.x - middle.x) / frame,
            (now.y - middle.y) / frame,
          ),
        );
      },
    });
  }, [frame, middle, setView]);

  useEffect(() => {
    const element: unknown = stage.current;
    if (Platform.OS !== 'web' || !(element instanceof HTMLElement)) return undefined;
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      const factor = Math.exp(-event.deltaY * (event.ctrlKey ? 0.01 : 0.002));
      setView((view) =>
        zoomed(view, factor, (event.clientX - middle.x) / frame, (event.clientY - middle.y) / frame),
      );
    };
    // React's own wheel listeners can't keep the page from zooming.
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [frame, middle, setView]);

  const findMiddle = () =>
    stage.current?.measureInWindow((x, y, width, height) =>
      setMiddle({ x: x + width / 2, y: y + height / 2 }),
    );

  return { stage, findMiddle, handlers: responder.panHandlers };
}
