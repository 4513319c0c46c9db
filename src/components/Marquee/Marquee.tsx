import { useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Moving } from '@/components/Moving/Moving';
import { Text } from '@/components/Text/Text';
import { useReducedMotion } from '@/components/useReducedMotion';
import { unit } from '@/theme/theme';

interface MarqueeProps {
  children: string;
  /** For one pass. */
  durationMs: number;
  /** Before it starts. */
  delayMs?: number;
  style?: StyleProp<TextStyle>;
}

/** Between the end of the line and its next beginning. */
const gap = 16 * unit;

const styles = StyleSheet.create({
  box: { flexGrow: 0, flexShrink: 1 },
  lines: { flexDirection: 'row', gap },
});

/**
 * A line that runs through when it is too long for its place, and begins anew right behind its end. Whoever asked for
 * less motion reads it on two lines.
 */
export function Marquee({ children, durationMs, delayMs, style }: MarqueeProps) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const isStill = useReducedMotion();
  if (isStill) {
    return (
      <Text numberOfLines={2} style={style}>
        {children}
      </Text>
    );
  }
  const runs = length > place && place > 0;
  const text = (
    <Text numberOfLines={1} style={style}>
      {children}
    </Text>
  );
  const line = <View onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>{text}</View>;
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.box}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)}
    >
      {runs ? (
        <Moving
          key={`${children} ${length}`}
          way={[
            [0, { translateX: 0 }],
            [1, { translateX: -length - gap }],
          ]}
          durationMs={durationMs}
          delayMs={delayMs}
          repeats="again"
          style={styles.lines}
        >
          {line}
          <View aria-hidden>{text}</View>
        </Moving>
      ) : (
        line
      )}
    </ScrollView>
  );
}
