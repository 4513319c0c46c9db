/**
 * Whatever scrolls keeps its place while its screen lies under another one. When a scroll is over, the toolkit reports
 * once more where it ended; by then a browser may have taken the screen's size, and all in it seems to stand at its top.
 */
import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';
import ScrollViewBase from 'react-native-web/dist/exports/ScrollView/ScrollViewBase';

export default function SeenScrollView({ onScroll, ...props }: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollViewBase
      {...props}
      onScroll={(event) => event.nativeEvent.layoutMeasurement.height > 0 && onScroll?.(event)}
    />
  );
}
