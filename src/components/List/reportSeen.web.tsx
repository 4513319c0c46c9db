/**
 * Whatever scrolls keeps its place while its screen lies under another one. When a scroll is over, the toolkit reports
 * once more where it ended; by then a browser may have taken the screen's size, and all in it seems to stand at its top.
 */
import { use, type ComponentProps } from 'react';
import { StyleSheet, type GestureResponderEvent, type ScrollView } from 'react-native';
import ScrollViewBase from 'react-native-web/dist/exports/ScrollView/ScrollViewBase';

import { TurnsSideways } from './sideways';

/** A browser that may scroll sideways keeps a finger's last step to itself, and hands it out with the next touch. */
const upright = { touchAction: 'pan-y pinch-zoom' } as object;

/** The page would turn below a finger that scrolls a strip on it. */
function keepInStrip(event: GestureResponderEvent) {
  const { scrollWidth, clientWidth } = event.currentTarget as unknown as Element;
  if (scrollWidth > clientWidth) event.stopPropagation();
}

type Props = ComponentProps<typeof ScrollView>;

export default function SeenScrollView({ onScroll, onTouchMove, style, ...props }: Props) {
  const isOnPage = use(TurnsSideways);
  const isStrip = StyleSheet.flatten(style)?.flexDirection === 'row';
  return (
    <ScrollViewBase
      {...props}
      onTouchMove={(event) => {
        onTouchMove?.(event);
        if (isOnPage && isStrip) keepInStrip(event);
      }}
      style={isOnPage && !isStrip ? [style, upright] : style}
      onScroll={(event) => event.nativeEvent.layoutMeasurement.height > 0 && onScroll?.(event)}
    />
  );
}
