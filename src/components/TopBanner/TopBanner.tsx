import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { theme, unit } from '@/theme/theme';

const AnimatedView = createStatelessAnimatableComponent(View);
const slideMs = 1000;
/** So far up, a touch was meant to send the banner away. */
const fling = 12 * unit;

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 10 * unit,
    paddingBottom: 8 * unit,
    borderBottomLeftRadius: 10 * unit,
    borderBottomRightRadius: 10 * unit,
    boxShadow: theme.boxShadow.card,
    elevation: 12,
  },
});

interface TopBannerProps<News> {
  /** What to tell; when there is none any more, the banner goes up again with what it told last. */
  news: News | undefined;
  children: (news: News) => ReactNode;
  /** Flung away upwards. Without it, it stays. */
  onFling?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** In browsers only the finger has a place. */
const heightOf = ({ nativeEvent }: GestureResponderEvent) =>
  (nativeEvent.changedTouches[0] ?? nativeEvent).pageY;

/** News that comes down over whatever screen is open. */
export function TopBanner<News>({ news, children, onFling, style }: TopBannerProps<News>) {
  const { top } = useSafeAreaInsets();
  const [told, setTold] = useState(news);
  const [isStill, setStill] = useState(false);
  const touchedAt = useRef(0);
  const isLeaving = news === undefined;
  if (!isLeaving && news !== told) setTold(news);
  if (isLeaving && isStill) setStill(false);
  if (told === undefined) return null;
  return (
    <AnimatedView
      accessibilityRole="alert"
      animation={isLeaving ? 'slideOutUp' : 'slideInDown'}
      duration={slideMs}
      useNativeDriver
      onAnimationEnd={() => (isLeaving ? setTold(undefined) : setStill(true))}
      onTouchStart={(event: GestureResponderEvent) => (touchedAt.current = heightOf(event))}
      onTouchEnd={(event: GestureResponderEvent) => {
        if (touchedAt.current - heightOf(event) > fling) onFling?.();
      }}
      style={[styles.banner, { paddingTop: top + 6 * unit }, style]}
    >
      {children(told)}
      {/* It slides under fingers that are on their way to something else. Further news comes without a slide. */}
      <PressGuard key={String(isLeaving)} isLeaving={!isStill} />
    </AnimatedView>
  );
}
