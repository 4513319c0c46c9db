import { useState } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Moving } from '@/components/Moving/Moving';
import { Text } from '@/components/Text/Text';
import { useReducedMotion } from '@/components/useReducedMotion';

interface MarqueeProps {
  children: string;
  /** For one pass. */
  durationMs: number;
  /** Before it starts. */
  delayMs?: number;
  style?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({ box: { flexGrow: 0, flexShrink: 1 } });

/** A line that runs through when it is too long for its place. Whoever asked for less motion reads its beginning. */
export function Marquee({ children, durationMs, delayMs, style }: MarqueeProps) {
  const [place, setPlace] = useState(0);
  const [length, setLength] = useState(0);
  const isStill = useReducedMotion();
  const runs = length > place && place > 0 && !isStill;
  const text = (
    <Text numberOfLines={1} style={style}>
      {children}
    </Text>
  );
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.box}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)}
      onContentSizeChange={setLength}
    >
      {runs ? (
        <Moving
          key={`${children} ${length}`}
          way={[
            [0, { translateX: 0 }],
            [1, { translateX: -length }],
          ]}
          durationMs={durationMs}
          delayMs={delayMs}
          repeats="again"
        >
          {text}
        </Moving>
      ) : (
        text
      )}
    </ScrollView>
  );
}
