import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { FrontView } from '@/components/FrontView/FrontView';
import { useReducedMotion } from '@/components/useReducedMotion';

export interface PagerHandle {
  turnTo: (page: number) => void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle>;
  /** How many pages there are; only the one in sight and its neighbours are mounted. */
  count: number;
  /** The page to open on. */
  initialPage?: number;
  /** A page that comes to rest in sight is in front. */
  renderPage: (page: number, isInFront: boolean) => ReactNode;
  onFrontChange?: (page: number) => void;
  /** Told as soon as most of a page is in sight: what lies over the pager belongs to that one. */
  onNearChange?: (page: number) => void;
  /** Told while it moves, be it by a held finger: what is pressed over it then may be meant for either page. */
  onMove?: (isMoving: boolean) => void;
}

const isInBrowser = Platform.OS === 'web';

const styles = StyleSheet.create({
  scroller: { flex: 1, ...(isInBrowser && ({ scrollSnapType: 'x mandatory' } as object)) },
  content: { height: '100%' },
  page: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    ...(isInBrowser && ({ scrollSnapAlign: 'start', scrollSnapStop: 'always' } as object)),
  },
});

/** Without news of its place for so long, the pager rests. */
const restMs = 90;

/** Any number of pages side by side, one of them in sight: a swipe leads to the next. */
export function Pager({
  ref,
  count,
  initialPage = 0,
  renderPage,
  onFrontChange,
  onNearChange,
  onMove,
}: PagerProps) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [near, setNear] = useState(initialPage);
  const [front, setFront] = useState(initialPage);
  const [start] = useState({ x: initialPage * width, y: 0 });
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = useEffectEvent(() => {
    clearTimeout(rest.current);
    onMove?.(false);
  });
  useEffect(() => () => stop(), []);

  const comeNear = (page: number) => {
    if (page === near) return;
    setNear(page);
    onNearChange?.(page);
  };

  // Below another screen, browsers give it no room: until it is seen again, it can't be scrolled, and may lose its place.
  const hasRoom = () =>
    !isInBrowser || ((scroller.current as unknown as HTMLElement | null)?.offsetWidth ?? 0) > 0;
  // Browsers know no place to start from, and every platform keeps the old one when its window is resized.
  const shownWidth = useRef(isInBrowser ? 0 : width);
  const showFront = () => {
    if (shownWidth.current === width || !hasRoom()) return;
    shownWidth.current = width;
    comeNear(front);
    scroller.current?.scrollTo({ x: front * width, animated: false });
    // A move that was cut off by another screen tells no end.
    onMove?.(false);
  };
  useLayoutEffect(showFront);

  useImperativeHandle(ref, () => ({
    turnTo: (page) => {
      const isNeighbour = Math.abs(page - near) === 1;
      if (!isNeighbour) comeNear(page);
      scroller.current?.scrollTo({ x: page * width, animated: isNeighbour && !isStill });
    },
  }));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width;
    const page = Math.min(Math.max(Math.round(place), 0), count - 1);
    comeNear(page);
    onMove?.(Math.abs(place - page) * width >= 1);
    clearTimeout(rest.current);
    // A finger may rest between two pages.
    if (Math.abs(place - page) > 0.02) return;
    rest.current = setTimeout(() => {
      onMove?.(false);
      if (page === front) return;
      setFront(page);
      onFrontChange?.(page);
    }, restMs);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled={!isInBrowser}
      contentOffset={start}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onLayout={() => {
        if (!hasRoom()) shownWidth.current = 0;
        showFront();
      }}
      style={styles.scroller}
      contentContainerStyle={[styles.content, { width: count * width }]}
    >
      {[near - 1, near, near + 1]
        .filter((page) => page >= 0 && page < count)
        .map((page) => (
          <FrontView
            key={page}
            isInFront={page === front}
            style={[styles.page, { left: page * width, width }]}
          >
            {renderPage(page, page === front)}
          </FrontView>
        ))}
    </ScrollView>
  );
}
